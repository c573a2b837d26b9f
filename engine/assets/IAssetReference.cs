namespace Trailvex.Engine;

/// <summary>An <see cref="AssetReference{T}"/> of whatever type.</summary>
internal interface IAssetReference
{
    string AssetId { get; }
    Type AssetType { get; }

    /// <summary>The store that read this reference, and that it loads from.</summary>
    AssetStore? Store { set; }
}
