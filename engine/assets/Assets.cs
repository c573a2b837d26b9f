namespace Trailvex.Engine;

/// <summary>The game's own asset store.</summary>
public static class Assets
{
    public static AssetHandle<bool> InitializeAsync() => throw new NotImplementedException();
    public static AssetHandle<T> LoadAsync<T>(string assetId) where T : EngineObject => throw new NotImplementedException();
    public static AssetHandle<IReadOnlyList<T>> LoadAllAsync<T>(params IEnumerable<string> labels) where T : EngineObject => throw new NotImplementedException();
    public static void Release<T>(AssetHandle<T> handle) => throw new NotImplementedException();
    public static T Get<T>(string assetId) where T : EngineObject => throw new NotImplementedException();
    public static T Read<T>(string json) => throw new NotImplementedException();
    public static string Write(object authored) => throw new NotImplementedException();
    public static IReadOnlyList<string> CheckAll() => throw new NotImplementedException();
}
