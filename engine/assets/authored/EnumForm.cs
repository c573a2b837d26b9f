using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>An enumeration: a name, a number, or several names of flags.</summary>
internal sealed class EnumForm(Type type) : AuthoredForm
{
    private readonly bool isFlags = type.IsDefined(typeof(FlagsAttribute), false);

    public override object? Read(JToken token, AuthoredReader reader)
    {
        var value = token.Type switch
        {
            JTokenType.String => Enum.TryParse(type, (string?)token, out var named) ? named : null,
            JTokenType.Integer => Enum.ToObject(type, (long)token),
            _ => null,
        };
        return value != null && (isFlags || Enum.IsDefined(type, value)) ? value
            : reader.Problem(token, $"{AuthoredReader.Show(token)} is no {type.Name}: {string.Join(", ", Enum.GetNames(type))}");
    }

    public override JToken Write(object value, AuthoredWriter writer) => new JValue(value.ToString());
}
