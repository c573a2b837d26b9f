namespace Trailvex.Engine;

/// <summary>An <see cref="AssetReference{T}"/> of whatever type.</summary>
internal interface IAssetReference
{
    string AssetId { get; }
    Type AssetType { get; }

    /// <summary>Where it loads from: the store that read it.</summary>
    AssetStore? Store { set; }
}
