using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>Caches the player's live events as the backend reports them. Every screen gets the same records, by reference.</summary>
public partial class EventsController : GameController<EventsController>, IBootstrapController, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(EventsController));

    /// <summary>How long after an event's end to ask for the next: the backend's clock may be a little behind the phone's.</summary>
    internal static readonly TimeSpan ClockTolerance = TimeSpan.FromSeconds(2);

    private static readonly TimeSpan cacheLifeSpan = TimeSpan.FromHours(1);

    /// <summary>Raised with all events when some of them have changed; with an empty list when the cache was cleared.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<List<GameEventDetail>> OnUpdatedGameEventsCache;

    private DateTimeOffset cachedGameEventsExpirationUtc;
    private bool isStale;

    /// <summary>Null before the first fetch.</summary>
    private DateTime? lastFetchDay;
    private ActiveRunController? activeRunController;

    /// <summary>Null while the cache is empty or expired.</summary>
    public List<GameEventDetail>? CurrentEvents => CachedGameEventsResponse?.GameEvents;

    /// <summary>The player's own variables, which come with the events.</summary>
    public SerializableValueContainer? PlayerVariablesData => CachedGameEventsResponse?.PlayerVariableValues;

    private GetGameEventsResponse? CachedGameEventsResponse
    {
        get => Time.UtcNow < cachedGameEventsExpirationUtc ? field : null;
        set
        {
            field = value;
            // No event may be shown after it has disappeared, or as the running one after its end.
            if (value != null)
                cachedGameEventsExpirationUtc = value.GameEvents.Select(detail => detail.DisappearTimeUtc)
                    .Concat(value.GameEvents.Select(detail => detail.EndTimeUtc + ClockTolerance).Where(end => end > Time.UtcNow))
                    .Append(Time.UtcNow + cacheLifeSpan).Min();
            HandleUpdatedGameEventsCachedList(value?.GameEvents ?? []);
        }
    }

    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(BootstrappingOperationPhase.Initalizers, LoadCachedAssetReferences, nameof(LoadCachedAssetReferences), 1, allowFailure: false),
        new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetGameEvents(ignoreCache: true), nameof(GetGameEvents), 1, allowFailure: false),
    ];

    public void Initialize()
    {
        activeRunController = ActiveRunController.Instance;
        activeRunController.RunStarted += SetEventProgressAtRunStart;
        activeRunController.RunEnded += UpdateEventProgressAtRunEnd;
    }

    public FrameTask Dispose()
    {
        CachedGameEventsResponse = null;
        ActiveRunEventProgress = null;
        paidClaims.Clear();
        lastFetchDay = null;
        activeRunController?.RunStarted -= SetEventProgressAtRunStart;
        activeRunController?.RunEnded -= UpdateEventProgressAtRunEnd;
        return ReleaseCachedAssetReferences();
    }

    /// <summary>Makes the next <see cref="GetGameEvents"/> fetch the events again. Until then, the cached ones can still be read.</summary>
    public void MarkStale() => isStale = true;

    /// <summary>Null when the request fails, which is logged as fatal.</summary>
    public async FrameTask<GetGameEventsResponse?> GetGameEvents(bool ignoreCache = false)
    {
        if (!ignoreCache && !isStale && CachedGameEventsResponse is { } cached)
        {
            log.Info("Retrieving cached game events response.");
            return cached;
        }

        try
        {
            log.Info("Begin retrieving events");
            isStale = false;
            var response = await EventsService.Instance.GetGameEvents();
            CachedGameEventsResponse = response;
            var today = Time.UtcNow.UtcDateTime.Date;
            var isNewDay = lastFetchDay < today;
            lastFetchDay = today;
            if (isNewDay)
                await PlayerController.Instance.RefreshLocalPlayerInventory(); // the first call of a day can plant donations and pay the wallet's gift
            foreach (var detail in response.GameEvents)
                log.Info($"Event: {detail.Name} {detail.StartTimeUtc} to {detail.EndTimeUtc} disappears at {detail.DisappearTimeUtc}");
            log.Info("Retrieved all events");
            return response;
        }
        catch (RequestErrorException e)
        {
            log.FatalUnsupported(e);
            return null;
        }
    }

    /// <summary>Merges events and variables from another backend response into the cache. Does nothing while the cache is empty or expired.</summary>
    public void UpdateCachedGameEventsAndPlayerVariables(List<GameEventDetail>? gameEventDetails, SerializableValueContainer? playerVariablesData)
    {
        if (CachedGameEventsResponse is not { } cached)
            return;
        if (gameEventDetails is { Count: > 0 })
        {
            cached.GameEvents = cached.GameEvents.MergedWith(gameEventDetails, detail => detail.ContextId);
            HandleUpdatedGameEventsCachedList(cached.GameEvents);
        }

        if (playerVariablesData is { Count: > 0 })
            cached.PlayerVariableValues = playerVariablesData;
        RefreshActiveRunEventProgress();
    }

    private void HandleUpdatedGameEventsCachedList(List<GameEventDetail> gameEvents)
    {
        foreach (var detail in gameEvents)
        {
            detail.Owner = ThisClientEternalPlayerContext.Instance;
            MarkPaidClaims(detail);
        }

        OnUpdatedGameEventsCache.Invoke(gameEvents);
    }
}
