/*
 * Holds one AssetStore for the whole process and forwards each public call to it. The store is
 * made on first use unless one was set before. Closing at the end of the program does not create
 * one.
 */
namespace Trailvex.Engine;

/// <summary>The game's own <see cref="AssetStore"/>, which reads the folder <c>content</c> beside the program.</summary>
public static class Assets
{
    private static AssetStore? store;

    /// <summary>
    /// Replace the store before anything is loaded: Release goes to the store that is current then,
    /// not to the one that made the handle.
    /// </summary>
    public static AssetStore Store
    {
        // Making the store touches no files. If the folder is missing, this still succeeds and the
        // first load fails with an AssetException.
        get => store ??= new AssetStore(Path.Combine(AppContext.BaseDirectory, "content"));
        set => store = value;
    }

    public static AssetHandle<bool> InitializeAsync() => Store.InitializeAsync();
    public static AssetHandle<T> LoadAsync<T>(string assetId) where T : EngineObject => Store.LoadAsync<T>(assetId);
    public static AssetHandle<IReadOnlyList<T>> LoadAllAsync<T>(params IEnumerable<string> labels) where T : EngineObject => Store.LoadAllAsync<T>(labels);
    public static FrameTask<long> GetDownloadSizeAsync(params IEnumerable<string> labels) => Store.GetDownloadSizeAsync(labels);

    public static FrameTask<SceneObject> InstantiateAsync(string assetId, RectTransform? parent = null, bool keepWorldPlacement = false) =>
        Store.InstantiateAsync(assetId, parent, keepWorldPlacement);

    public static void Release<T>(AssetHandle<T> handle) => Store.Release(handle);
    public static void ReleaseInstance(SceneObject instance) => Store.ReleaseInstance(instance);
    public static T Get<T>(string assetId) where T : EngineObject => Store.Get<T>(assetId);
    public static T Read<T>(string json) => Store.Read<T>(json);
    public static string Write(object authored) => Store.Write(authored);
    public static IReadOnlyList<string> CheckAll() => Store.CheckAll();

    /// <summary>Closes the game's store at the end of the program.</summary>
    internal static void Close() => store?.Close();
}
