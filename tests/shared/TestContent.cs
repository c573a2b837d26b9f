namespace OskelShared.Tests;

/// <summary>The content registry of one test, filled by hand. It stands in for the game's own until it is disposed.</summary>
public sealed class TestContent : IGameDataController, IDisposable
{
    private readonly List<GameData> all;

    public TestContent(params IEnumerable<GameData> content)
    {
        all = [.. content];
        SharedGameDataControllerProvider.Instance = this;
    }

    public List<IGameDataAssetReferenceCached> References { get; } = [];

    /// <summary>Adds content and returns it; it gets an id when it has none.</summary>
    public T Add<T>(T content) where T : GameData
    {
        if (content.Id.Length == 0)
            content.Id = Guid.NewGuid().ToString();
        all.Add(content);
        return content;
    }

    public T? Get<T>(string? id) where T : GameData => all.Find(content => content.Id == id) as T;

    public List<T> GetAllOfType<T>() where T : GameData => [.. all.OfType<T>()];

    public void RegisterGameDataAssetRefForCleanupLater(IGameDataAssetReferenceCached assetReferenceCached) => References.Add(assetReferenceCached);

    public void Dispose() => SharedGameDataControllerProvider.Instance = null;
}
