namespace Trailvex.Engine;

/// <summary>Names an asset without loading it.</summary>
public class AssetReference<T>(string assetId) where T : EngineObject
{
    public string AssetId { get; } = assetId;
    public bool HasId => AssetId.Length > 0;
    public AssetHandle<T> Handle => throw new NotImplementedException();
    public AssetHandle<T> LoadAsync() => throw new NotImplementedException();
    public void Release() => throw new NotImplementedException();
}
