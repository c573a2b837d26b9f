/*
 * Loads every asset with the game data label into one dictionary keyed by id, from which Get and
 * GetAllOfType answer. Loading starts before bootstrapping, and CreateOperations later hands over
 * the same operation unless it has faulted. Until the load completes, lookups see the previous
 * content, or none at first. Dispose releases the registered references and those among the
 * content, but keeps the dictionary.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>Holds the game's whole content and finds it by id and by kind.</summary>
public class GameDataController : GameController<GameDataController>,
    IInitializableController, IPreBootstrapInitializableController, IBootstrapController, IDisposableController, IGameDataController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GameDataController));

    /// <summary>
    /// Static, so it outlives a single controller instance; PreBootstrapInitializeAsync therefore
    /// clears it before a new start.
    /// </summary>
    private static BootstrappingOperation? loadGameDataOperation;

    [RequireLabel] public string GameDataLabel = "game-data";

    private Dictionary<string, GameData> gameDataById = [];
    private ConcurrentQueue<IGameDataAssetReferenceCached> gameDataAssetRefsToCleanUp = [];

    /// <summary>The load that began when the controllers were set up. After a failure it is a new one.</summary>
    public BootstrappingOperation LoadGameDataOperation => loadGameDataOperation is { RunningTask: not { IsFaulted: true } } known
        ? known
        : loadGameDataOperation = new(BootstrappingOperationPhase.GameData, LoadAllGameData, nameof(LoadAllGameData), 45, false);

    /// <summary>Starts loading the content and doesn't wait for it: the player logs in meanwhile.</summary>
    public async FrameTask PreBootstrapInitializeAsync()
    {
        await FrameTask.NextFrame();
        // Forgets the operation of an earlier set-up; the property on the next line then creates a
        // new one instead of returning the finished load.
        loadGameDataOperation = null;
        LoadGameDataOperation.Run();
    }

    public List<BootstrappingOperation> CreateOperations() => [LoadGameDataOperation];

    public void Initialize() => SharedGameDataControllerProvider.Instance = this;

    public async FrameTask LoadAllGameData(DecimalProgress progress)
    {
        var start = Stopwatch.GetTimestamp();
        log.Info("Start loading GameData.");
        var loaded = await Assets.LoadAllAsync<GameData>(GameDataLabel).WithProgress(progress.Report);
        log.Info($"Finished loading GameData in {Durations.MillisecondsSince(start)} ms.");
        var byId = new Dictionary<string, GameData>(loaded.Count);
        foreach (var asset in loaded)
        {
            try
            {
                // Add throws ArgumentException for a duplicate id, the same type as is thrown here
                // for a null or empty one. Either way only this asset is logged and skipped: ids
                // "a", "a" and "" leave one entry, the first "a".
                byId.Add(asset.Id is { Length: > 0 } id ? id : throw new ArgumentException("null or empty string!"), asset);
            }
            catch (ArgumentException e)
            {
                log.Error($"Exception thrown when loading game data ({asset.Name}).", e);
            }
        }

        // Assigned only once it is filled, so a lookup during the load never meets a half-built
        // dictionary.
        gameDataById = byId;
        log.Info($"Loaded {byId.Count} pieces of game data");
        progress.Report(1f);
    }

    /// <summary>
    /// An empty id, an unknown id and an asset of another type each log an error and give null, so
    /// callers must handle null.
    /// </summary>
    public T? Get<T>(string? id) where T : GameData
    {
        if (string.IsNullOrEmpty(id))
            log.Error("Invalid string provided! (null or empty)");
        else if (!gameDataById.TryGetValue(id, out var asset))
            log.Error($"The ID doesn't exist locally - {id}");
        else if (asset is T wanted)
            return wanted;
        else
            log.Error($"Type <-> ID missmatch! Type: {typeof(T).Name} is not the same as the asset with ID {id}, that asset is: \n{asset.Name}");
        return null;
    }

    /// <summary>
    /// Includes subclasses of the type. The list is a new one, which the caller may change without
    /// affecting the content.
    /// </summary>
    public List<T> GetAllOfType<T>() where T : GameData => [.. gameDataById.Values.OfType<T>()];

    public void RegisterGameDataAssetRefForCleanupLater(IGameDataAssetReferenceCached assetReferenceCached) =>
        gameDataAssetRefsToCleanUp.Enqueue(assetReferenceCached);

    /// <summary>Releases what the content has loaded on demand; the content itself stays.</summary>
    public async FrameTask Dispose()
    {
        // The queue is swapped before the first await, so a reference registered during the
        // release lands in the new queue and waits for the next Dispose.
        var references = gameDataAssetRefsToCleanUp;
        gameDataAssetRefsToCleanUp = [];
        foreach (var reference in references)
            await reference.ReleaseCached();
        await FrameTask.WhenAll(gameDataById.Values.OfType<IGameDataAssetReferenceCached>().Select(asset => asset.ReleaseCached()));
    }
}
