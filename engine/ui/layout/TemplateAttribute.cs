namespace Trailvex.Engine;

/// <summary>Makes a view's layout an asset with this id.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TemplateAttribute(string assetId) : Attribute
{
    public string AssetId { get; } = assetId;
}
