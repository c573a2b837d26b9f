using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>An object with members; it names its class where the field's type leaves that open.</summary>
internal sealed class ObjectForm(Type type) : AuthoredForm
{
    private readonly bool isOpen = type.IsInterface || type.IsAbstract || type == typeof(object);

    public override object? Read(JToken token, AuthoredReader reader) => token switch
    {
        JObject json => reader.ReadObject(json, type),
        JValue value when type == typeof(object) => value.Value,
        // Assets may implement the interface that a field asks for.
        JValue { Type: JTokenType.String } id when isOpen => reader.Link(token, (string)id!, type),
        _ => reader.Problem(token, $"expected an object ({type.Name}), not {AuthoredReader.Show(token)}"),
    };

    public override JToken Write(object value, AuthoredWriter writer) => value switch
    {
        EngineObject asset => writer.IdOf(asset),
        _ when type == typeof(object) && LeafForm.All.TryGetValue(value.GetType(), out var leaf) => leaf.Write(value, writer),
        _ => writer.WriteObject(value, type),
    };
}
