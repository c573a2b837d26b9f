/*
 * Reads a JSON array into a tuple and writes it back, pairing each position with the generic
 * argument at the same index. The count is checked first, so parts can't be overrun: for a pair,
 * [3] is reported as not having 2 values.
 */
using System.Runtime.CompilerServices;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A tuple, written as a JSON array.</summary>
internal sealed class TupleForm(Type type) : AuthoredForm
{
    private readonly Type[] parts = type.GetGenericArguments();

    public override object? Read(AuthoredToken token, AuthoredReader reader) => token.IsList && token.Children.Count() == parts.Length
        ? Activator.CreateInstance(type, [.. token.Children.Select((part, i) => reader.Read(part, parts[i]))])
        : reader.Problem(token, $"expected {parts.Length} values in brackets, not {token}");

    public override JToken Write(object value, AuthoredWriter writer)
    {
        var tuple = (ITuple)value;
        return new JArray(parts.Select((part, i) => writer.Write(tuple[i], part)));
    }
}
