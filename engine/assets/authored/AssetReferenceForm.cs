/*
 * Turns an id into a reference object without linking the asset itself, and writes only the id
 * back.
 */
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A lazy reference to another asset.</summary>
internal sealed class AssetReferenceForm(Type type) : AuthoredForm
{
    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        if (token.Text is not { } id)
            return reader.Problem(token, $"expected an asset's id, not {token}");
        var reference = (IAssetReference)Activator.CreateInstance(type, id)!;
        // Registering with the token lets a problem that the batch finds later be reported at this
        // place in the file.
        reader.Register(token, reference);
        return reference;
    }

    public override JToken Write(object value, AuthoredWriter writer) => new JValue(((IAssetReference)value).AssetId);
}
