/*
 * Reads an enumeration value from text or a whole number and writes it as text, which for combined
 * flags is a list such as "A, B" that parses back.
 */
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>An enumeration: a name, a number, or several names of flags.</summary>
internal sealed class EnumForm(Type type) : AuthoredForm
{
    private readonly bool isFlags = type.IsDefined(typeof(FlagsAttribute), false);

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        var value = token.Value switch
        {
            string name => Enum.TryParse(type, name, out var named) ? named : null,
            long number => Enum.ToObject(type, number),
            _ => null,
        };
        // A combination of flags need not have a name of its own, so only other enumerations must
        // match a defined value.
        return value != null && (isFlags || Enum.IsDefined(type, value)) ? value
            : reader.Problem(token, $"{token} is no {type.Name}: {string.Join(", ", Enum.GetNames(type))}");
    }

    public override JToken Write(object value, AuthoredWriter writer) => new JValue(value.ToString());
}
