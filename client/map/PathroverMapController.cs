using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>Caches the player's current map, and owns the map's action queue and state machine. The backend decides every change.</summary>
public partial class PathroverMapController
    : GameController<PathroverMapController>, IBootstrapController, IInitializableController, IUpdatableController, IDisposableController,
        IClientPathroverMapsController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PathroverMapController));

    [Authored] internal TimeSpan timeBetweenFlushes = TimeSpan.FromSeconds(5);
    [Authored] internal int maxActionsPerFlush = 10;
    [Authored] internal int flushWaitFraction = 5;
    [Authored] internal string mapExpiredString = "EXPIRED";

    /// <summary>Raised when a new map detail has been cached.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<SingleplayerPathroverMapDetail> OnMapDetailUpdated;

    /// <summary>The map tab of the home screen, which registers itself here.</summary>
    [NotAuthored] public PathroverMapMainView? pathroverMapMainView;

    private readonly QuietRenewal renewal = new(pause: TimeSpan.FromSeconds(10));
    private bool isStale;
    private FrameTask<SingleplayerPathroverMapDetail?>? internalCachedMapTask;

    /// <summary>The detail that was cached before <see cref="CachedMapDetail"/> was last set.</summary>
    public SingleplayerPathroverMapDetail? LastMapDetail { get; private set; }

    /// <summary>Null before <see cref="Initialize"/> and after <see cref="Dispose"/>.</summary>
    public PathroverMapFsm? fsm { get; private set; }

    /// <inheritdoc cref="fsm"/>
    public MapActionQueueManager? actionQueue { get; private set; }

    public IClientMapActionQueueManager? ActionQueue => actionQueue;

    /// <summary>Null while a fetch is running and after a failed one.</summary>
    public SingleplayerPathroverMapDetail? CachedMapDetail
    {
        get => internalCachedMapTask?.AsTask() is { IsCompletedSuccessfully: true } task ? task.Result : null;
        set
        {
            if (ReferenceEquals(value, CachedMapDetail))
                return;
            LastMapDetail = CachedMapDetail;
            CachedGetMapTask = FrameTask<SingleplayerPathroverMapDetail?>.FromResult(value);
        }
    }

    public FrameTask<SingleplayerPathroverMapDetail?>? CachedGetMapTask
    {
        get => internalCachedMapTask;
        set
        {
            // A completed task raises the event at once, and subscribers must find the new map in the cache.
            internalCachedMapTask = value;
            internalCachedMapTask = OnCachedSingleplayerMapTaskChanged(value);
        }
    }

    public static void SetNextState(PathroverMapFsm.EMapState state) => Instance.fsm!.State = state;

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetLocalMapDetail(ignoreCache: true), nameof(GetLocalMapDetail), 1, false)];

    public void Initialize()
    {
        actionQueue = new();
        actionQueue.Initialize(timeBetweenFlushes, maxActionsPerFlush, flushWaitFraction);
        fsm = new(PathroverMapFsm.EMapState.CheckForWeekly);
        ActiveRunController.Instance.RunEnded += UpdateCachedPathroverMapAtRunEnd;
        DataStoreValues.ReadyForItemUse = true;
        DataStoreValues.BlockMapInputs = false;
        ClientPathroverMapsControllerProvider.Instance = this;
    }

    /// <summary>Also clears the cached map, since the next login may be another player's.</summary>
    public async FrameTask Dispose()
    {
        ClientPathroverMapsControllerProvider.Instance = null;
        if (actionQueue != null)
            await actionQueue.Dispose();
        (actionQueue, fsm) = (null, null);
        (internalCachedMapTask, LastMapDetail, isStale) = (null, null, false);
        ActiveRunController.Instance.RunEnded -= UpdateCachedPathroverMapAtRunEnd;
    }

    public void Update()
    {
        if (isStale)
            renewal.TryStart(Renew);
    }

    /// <summary>Concurrent calls share one fetch. Null when the request fails.</summary>
    public async FrameTask<SingleplayerPathroverMapDetail?> GetLocalMapDetail(bool ignoreCache = false)
    {
        log.Info($"{nameof(PathroverMapController)}{nameof(GetLocalMapDetail)}: Ignore Cache: {ignoreCache}");
        if (!ignoreCache && CachedGetMapTask is { } cached)
            return WithOwner(await cached);
        var fetch = GetCurrentMap();
        CachedGetMapTask = fetch;
        return WithOwner(await fetch);
    }

    /// <summary>Fetches the map, bypassing the cache. Null when the request fails.</summary>
    public async FrameTask<SingleplayerPathroverMapDetail?> GetCurrentMap()
    {
        try
        {
            return WithOwner((await PathroverMapService.Instance.GetCurrentMap())?.MapDetail);
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.GameNotFound)
        {
            return (await TravelToMap())?.MapDetail;
        }
        catch (RequestErrorException e)
        {
            log.FailedToRenew(e, isKnown: CachedMapDetail != null);
            return null;
        }
    }

    /// <summary>Moves the player on to the next map and caches it. Null when the request fails.</summary>
    /// <param name="isAsked">The player has asked for it, and is told when it fails.</param>
    public FrameTask<GetCurrentSingleplayerMapResponse?> TravelToMap(bool isAsked = false) =>
        CacheMapOf(PathroverMapService.Instance.TravelToMap(), isAsked);

    public void UpdateCachedPathroverMapAtRunEnd(ActiveRun? run)
    {
        if (run?.GameEndDetail?.CurrentSingleplayerMap is { } map)
            CachedMapDetail = map;
        else
            isStale |= ActiveRunController.Instance.LastRunDetails is { HasMissedEnd: true };
    }

    /// <summary>
    /// Also moves the pin, or draws the next map, when home is open. An action on the map that was answered meanwhile has brought a newer one.
    /// </summary>
    private async FrameTask<bool> Renew()
    {
        var known = CachedMapDetail;
        var map = await GetCurrentMap();
        if (map == null || CachedMapDetail != known)
            return false;
        (CachedMapDetail, isStale) = (map, false);
        pathroverMapMainView?.UpdateDistance(); // home doesn't appear anew after a popup
        if (pathroverMapMainView is { findRunScreenPvc: { ReadyForAction: true, IsVisible: true } } view)
        {
            await view.Initialize(view.findRunScreen);
            await view.ViewWillAppear();
            view.DisplayChanges().Forget();
        }
        return true;
    }

    private static SingleplayerPathroverMapDetail? WithOwner(SingleplayerPathroverMapDetail? map)
    {
        map?.Player?.Owner = ThisClientEternalPlayerContext.Instance;
        return map;
    }

    private async FrameTask<T?> CacheMapOf<T>(FrameTask<T> call, bool isAsked) where T : BaseCurrentSingleplayerMapResponse
    {
        try
        {
            var response = await call;
            CachedMapDetail = WithOwner(response.MapDetail) ?? throw new InvalidOperationException($"The {typeof(T).Name} has no map.");
            return response;
        }
        catch (RequestErrorException e)
        {
            var isKnown = CachedMapDetail != null;
            log.FailedToRenew(e, isKnown);
            if (isKnown && isAsked)
            {
                PushGenericErrorToast(e);
                isStale = true; // the backend may have done it all the same
                PlayerController.Instance.RefreshLocalPlayerInventory().Forget();
            }
            return null;
        }
    }

    private async FrameTask<SingleplayerPathroverMapDetail?> OnCachedSingleplayerMapTaskChanged(FrameTask<SingleplayerPathroverMapDetail?>? task)
    {
        if (task == null || WithOwner(await task.Value) is not { } map)
            return null;
        OnMapDetailUpdated.Invoke(map);
        return map;
    }
}
