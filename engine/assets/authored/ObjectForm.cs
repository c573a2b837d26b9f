using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>An object with members. It has a <c>$type</c> where the field's type doesn't determine the class.</summary>
internal sealed class ObjectForm(Type type) : AuthoredForm
{
    private readonly bool isOpen = type.IsInterface || type.IsAbstract || type == typeof(object);

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        if (token.IsObject)
            return reader.ReadObject(token, type);
        if (type == typeof(object) && !token.IsList)
            return token.Value;
        // Assets may implement the interface that a field asks for.
        return isOpen && token.Text is { } id ? reader.Link(token, id, type) : reader.Problem(token, $"expected an object ({type.Name}), not {token}");
    }

    public override JToken Write(object value, AuthoredWriter writer) => value switch
    {
        EngineObject asset => writer.IdOf(asset),
        _ when type == typeof(object) && LeafForm.All.TryGetValue(value.GetType(), out var leaf) => leaf.Write(value, writer),
        _ => writer.WriteObject(value, type),
    };
}
