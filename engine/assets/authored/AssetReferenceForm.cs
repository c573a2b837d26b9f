using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A reference that loads its asset when it is asked to.</summary>
internal sealed class AssetReferenceForm(Type type) : AuthoredForm
{
    public override object? Read(JToken token, AuthoredReader reader)
    {
        if (token.Type != JTokenType.String)
            return reader.Problem(token, $"expected an asset's id, not {AuthoredReader.Show(token)}");
        var reference = (IAssetReference)Activator.CreateInstance(type, (string)token!)!;
        reader.Register(token, reference);
        return reference;
    }

    public override JToken Write(object value, AuthoredWriter writer) => new JValue(((IAssetReference)value).AssetId);
}
