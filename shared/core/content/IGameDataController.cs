namespace OskelShared.Package.Core;

/// <summary>The registry of all loaded content.</summary>
public interface IGameDataController
{
    /// <summary>The content with that id; null when it is unknown or of another type.</summary>
    T? Get<T>(string? id) where T : GameData;

    List<T> GetAllOfType<T>() where T : GameData;

    /// <summary>Remembers a reference, so that it is released together with the registry.</summary>
    void RegisterGameDataAssetRefForCleanupLater(IGameDataAssetReferenceCached assetReferenceCached);
}
