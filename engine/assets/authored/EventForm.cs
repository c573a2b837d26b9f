/*
 * Turns stored bindings into an event object and back. Read makes a delegate from each entry,
 * drops the entries that gave none and attaches the rest through Bind. The bound table keeps these
 * delegates per event, so that Write can store them again.
 */
using System.Runtime.CompilerServices;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>An event whose listeners are methods bound in the file: one, or a list of them.</summary>
internal sealed class EventForm(Type type) : AuthoredForm
{
    private static readonly ConditionalWeakTable<object, Delegate[]> bound = [];

    private readonly Type action = type.IsGenericType ? typeof(Action<>).MakeGenericType(type.GetGenericArguments()) : typeof(Action);

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        var methods = (token.IsList ? token.Children : [token]).Select(method => reader.Read(method, action)).OfType<Delegate>().ToArray();
        var made = Activator.CreateInstance(type)!;
        foreach (var method in methods)
            type.GetMethod(nameof(BoundEvent.Bind))!.Invoke(made, [method]);
        bound.Add(made, methods);
        return made;
    }

    /// <summary>
    /// An event that Read did not make gives an empty list, and listeners attached elsewhere are
    /// not written.
    /// </summary>
    public override JToken Write(object value, AuthoredWriter writer) =>
        new JArray(bound.TryGetValue(value, out var methods) ? methods.Select(method => writer.Write(method, action)) : []);
}
