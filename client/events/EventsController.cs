using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>
/// Caches the player's live events as the backend reports them, and renews them by itself. Every screen gets the same records, by reference, and reads them
/// again on <see cref="OnUpdatedGameEventsCache"/>.
/// </summary>
public partial class EventsController
    : GameController<EventsController>, IBootstrapController, IInitializableController, IUpdatableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(EventsController));

    /// <summary>How long after an event's end to ask for the next: the backend's clock may be a little behind the phone's.</summary>
    internal static readonly TimeSpan ClockTolerance = TimeSpan.FromSeconds(2);

    private static readonly TimeSpan cacheLifeSpan = TimeSpan.FromHours(1);

    /// <summary>Raised with all events when some of them have changed; with an empty list when the cache was cleared.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<List<GameEventDetail>> OnUpdatedGameEventsCache;

    private readonly QuietRenewal renewal = new(pause: TimeSpan.FromSeconds(15));

    private GetGameEventsResponse? known;

    private DateTimeOffset nextRenewalUtc;
    private bool isStale;

    /// <summary>Counts the changes of the cache, so that an answer that has been overtaken by one can be told.</summary>
    private int changes;

    /// <summary>Null before the first fetch.</summary>
    private DateTime? lastFetchDay;
    private ActiveRunController? activeRunController;

    /// <summary>Null before the first fetch.</summary>
    public List<GameEventDetail>? CurrentEvents => known?.GameEvents;

    /// <summary>The player's own variables, which come with the events.</summary>
    public SerializableValueContainer? PlayerVariablesData => known?.PlayerVariableValues;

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

    /// <summary>Fetches the events again when one of them has ended, when a day has begun, when they are stale, and every hour.</summary>
    public void Update()
    {
        if (isStale || Time.UtcNow >= nextRenewalUtc)
            renewal.TryStart(Fetch);
    }

    public FrameTask Dispose()
    {
        known = null;
        HandleUpdatedGameEventsCachedList([]);
        ActiveRunEventProgress = null;
        paidClaims.Clear();
        lastFetchDay = null;
        activeRunController?.RunStarted -= SetEventProgressAtRunStart;
        activeRunController?.RunEnded -= UpdateEventProgressAtRunEnd;
        return ReleaseCachedAssetReferences();
    }

    /// <summary>Call it when something may have changed the events. They are renewed quietly; until then, the cached ones can still be read.</summary>
    public void MarkStale() => isStale = true;

    /// <summary>Returns the cached events at once if there are any. Null when there are none and the request fails.</summary>
    public async FrameTask<GetGameEventsResponse?> GetGameEvents(bool ignoreCache = false)
    {
        if (!ignoreCache && known != null)
            log.Info("Retrieving cached game events response.");
        else
            await Fetch();
        return known;
    }

    /// <summary>Merges events and variables from another backend response into the cache. Does nothing while the cache is empty.</summary>
    public void UpdateCachedGameEventsAndPlayerVariables(List<GameEventDetail>? gameEventDetails, SerializableValueContainer? playerVariablesData)
    {
        if (known == null)
            return;
        if (gameEventDetails is { Count: > 0 })
        {
            // A new day's event takes the old one's place, also when an answer from before midnight comes after it.
            var newest = gameEventDetails.Where(update =>
                !known.GameEvents.Exists(detail => detail.ContentId == update.ContentId && detail.StartTimeUtc > update.StartTimeUtc));
            known.GameEvents = known.GameEvents.MergedWith(newest, detail => detail.ContentId);
            HandleUpdatedGameEventsCachedList(known.GameEvents);
        }

        if (playerVariablesData is { Count: > 0 })
            known.PlayerVariableValues = playerVariablesData;
        RefreshActiveRunEventProgress();
    }

    /// <summary>The events' next change, within an hour. Past when the backend still lists an event that should be gone, as its clock is behind.</summary>
    private static DateTimeOffset GetNextRenewalTime(List<GameEventDetail> events, DateTime today)
    {
        var tomorrow = new DateTimeOffset(today.AddDays(1), TimeSpan.Zero);
        return events.Select(detail => detail.EndTimeUtc)
            .Where(end => end + ClockTolerance > Time.UtcNow)
            .Concat(events.Select(detail => detail.DisappearTimeUtc))
            .Append(tomorrow)
            .Select(time => time + ClockTolerance)
            .Append(Time.UtcNow + cacheLifeSpan)
            .Min();
    }

    /// <summary>False when the request fails, or when its answer is still the old one.</summary>
    private async FrameTask<bool> Fetch()
    {
        try
        {
            log.Info("Begin retrieving events");
            isStale = false; // not after the fetch, which may miss a change that comes meanwhile
            var today = (Time.UtcNow - ClockTolerance).UtcDateTime.Date; // the backend's own day, also when the answer comes after midnight
            lastFetchDay ??= today; // the start fetches the inventory at the same time
            var changesBefore = changes;
            var response = await EventsService.Instance.GetGameEvents();
            isStale |= changes != changesBefore;
            known = response;
            nextRenewalUtc = GetNextRenewalTime(response.GameEvents, today);
            HandleUpdatedGameEventsCachedList(response.GameEvents);
            foreach (var detail in response.GameEvents)
                log.Info($"Event: {detail.Name} {detail.StartTimeUtc} to {detail.EndTimeUtc} disappears at {detail.DisappearTimeUtc}");
            log.Info("Retrieved all events");
            if (nextRenewalUtc <= Time.UtcNow)
                return false;

            var lastDay = lastFetchDay;
            lastFetchDay = today;
            if (lastDay < today)
                await PlayerController.Instance.RefreshLocalPlayerInventory(); // the first call of a day can plant donations and pay the wallet's gift
            return true;
        }
        catch (RequestErrorException e)
        {
            isStale = true;
            log.FailedToRenew(e, isKnown: known != null);
            return false;
        }
    }

    private void HandleUpdatedGameEventsCachedList(List<GameEventDetail> gameEvents)
    {
        changes++;
        foreach (var detail in gameEvents)
        {
            detail.Owner = ThisClientEternalPlayerContext.Instance;
            MarkPaidClaims(detail);
        }

        OnUpdatedGameEventsCache.Invoke(gameEvents);
    }
}
