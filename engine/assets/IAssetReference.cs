namespace Trailvex.Engine;

/// <summary>The non-generic interface of <see cref="AssetReference{T}"/>.</summary>
internal interface IAssetReference
{
    string AssetId { get; }
    Type AssetType { get; }

    /// <summary>The store that read this reference, and that it loads from.</summary>
    AssetStore? Store { set; }
}
