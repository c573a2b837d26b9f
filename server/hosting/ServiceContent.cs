namespace Trailvex.Server;

/// <summary>The service's own copy of the game's content: rules and numbers, no pictures and sounds.</summary>
public sealed class ServiceContent : IGameDataController
{
    private readonly Dictionary<string, GameData> byId;
    private readonly ILookup<Type, GameData> byType;

    private ServiceContent(Dictionary<string, GameData> byId)
    {
        var all = byId.Values;
        this.byId = byId;
        byType = all.SelectMany(data => TypesOf(data.GetType()), (data, type) => (data, type)).ToLookup(entry => entry.type, entry => entry.data);
    }

    /// <exception cref="IOException">A file is broken, or two have the same id; the message says which.</exception>
    public static async Task<ServiceContent> Load(string folder)
    {
        try
        {
            var byId = new Dictionary<string, GameData>();
            foreach (var data in await new AssetStore(folder, dataOnly: true).LoadAllAsync<GameData>("game-data"))
                if (!byId.TryAdd(data.Id, data))
                    throw new IOException($"{byId[data.Id].AssetId}.json and {data.AssetId}.json in {folder} have the same id, {data.Id}.");
            return new(byId);
        }
        catch (AssetException error)
        {
            throw new IOException($"The game's content in {folder} can't be read ({error.Message.ReplaceLineEndings(" ").TrimEnd('.')}).", error);
        }
    }

    public T? Get<T>(string? id) where T : GameData => id is null ? null : byId.GetValueOrDefault(id) as T;

    public List<T> GetAllOfType<T>() where T : GameData => [.. All<T>()];

    public IEnumerable<T> All<T>() where T : GameData => byType[typeof(T)].Cast<T>();

    /// <summary>There is nothing to release: these references are never loaded here.</summary>
    public void RegisterGameDataAssetRefForCleanupLater(IGameDataAssetReferenceCached assetReferenceCached)
    {
    }

    private static IEnumerable<Type> TypesOf(Type? type)
    {
        for (; type != null && type.IsAssignableTo(typeof(GameData)); type = type.BaseType)
            yield return type;
    }
}
