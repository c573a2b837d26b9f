namespace Trailvex.Engine;

/// <summary>The authored assets of one folder. One id is one object for the whole run of the program.</summary>
public sealed class AssetStore(string folder)
{
    public string Folder { get; } = Path.GetFullPath(folder);

    public AssetHandle<bool> InitializeAsync() => throw new NotImplementedException();

    /// <summary>Starts a load; the handle is valid at once.</summary>
    public AssetHandle<T> LoadAsync<T>(string assetId) where T : EngineObject => throw new NotImplementedException();

    /// <summary>Loads every asset that has one of the labels, each once, ordered by id.</summary>
    public AssetHandle<IReadOnlyList<T>> LoadAllAsync<T>(params IEnumerable<string> labels) where T : EngineObject => throw new NotImplementedException();

    /// <summary>Bytes still to fetch for these labels: all content is on the disk.</summary>
    public FrameTask<long> GetDownloadSizeAsync(params IEnumerable<string> labels) => FrameTask<long>.FromResult(0);

    public FrameTask<SceneObject> InstantiateAsync(string assetId, RectTransform? parent = null, bool keepWorldPlacement = false) => throw new NotImplementedException();
    public void Release<T>(AssetHandle<T> handle) => throw new NotImplementedException();
    public void ReleaseInstance(SceneObject instance) => throw new NotImplementedException();

    /// <summary>The asset at once, and in use for good.</summary>
    public T Get<T>(string assetId) where T : EngineObject => throw new NotImplementedException();

    /// <summary>An authored object from its text; the assets that it refers to stay in use for good.</summary>
    public T Read<T>(string json) => throw new NotImplementedException();

    public string Write(object authored) => throw new NotImplementedException();

    /// <summary>Every problem of all content, one line each, without touching the assets in use.</summary>
    public IReadOnlyList<string> CheckAll() => throw new NotImplementedException();
}
