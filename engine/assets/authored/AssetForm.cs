using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A direct reference to another asset: its id in the file, the one shared object in the field.</summary>
internal sealed class AssetForm(Type type) : AuthoredForm
{
    public override object? Read(AuthoredToken token, AuthoredReader reader) => token.Text is { } id
        ? reader.Link(token, id, type)
        : reader.Problem(token, $"expected the id of a {type.Name}, not {token}");

    public override JToken Write(object value, AuthoredWriter writer) => writer.IdOf((EngineObject)value);
}
