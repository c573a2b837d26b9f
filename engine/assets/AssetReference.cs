namespace Trailvex.Engine;

/// <summary>Names an asset without loading it.</summary>
public class AssetReference<T>(string assetId) : IAssetReference where T : EngineObject
{
    private AssetStore? store;

    public string AssetId { get; } = assetId ?? "";
    public bool HasId => AssetId.Length > 0;

    /// <summary>The handle of this reference's load; invalid before loading and after <see cref="Release"/>.</summary>
    public AssetHandle<T> Handle { get; private set; }

    Type IAssetReference.AssetType => typeof(T);
    AssetStore? IAssetReference.Store { set => store = value; }

    /// <summary>The store that read this reference, or else the game's.</summary>
    private protected AssetStore Store => store ?? Assets.Store;

    /// <summary>Starts the load or returns the existing one. A failed load is retried.</summary>
    public AssetHandle<T> LoadAsync()
    {
        if (!Handle.IsValid || Handle.Status == AssetStatus.Failed)
            Handle = Store.LoadAsync<T>(AssetId);
        return Handle;
    }

    public void Release()
    {
        Store.Release(Handle);
        Handle = default;
    }

    public override string ToString() => AssetId;
}
