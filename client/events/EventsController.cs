using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The live events, the daily tasks and the player's part in them.</summary>
public partial class EventsController : GameController<EventsController>, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(EventsController));

    private static readonly TimeSpan cacheLifeSpan = TimeSpan.FromHours(1);

    /// <summary>Raised with all events when some of them have changed; with an empty list when they were dropped.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<List<GameEventDetail>> OnUpdatedGameEventsCache;

    private DateTimeOffset cachedGameEventsExpirationUtc;

    public List<GameEventDetail>? CurrentEvents => CachedGameEventsResponse?.GameEvents;

    /// <summary>The player's own variables, which come with the events.</summary>
    public SerializableValueContainer? PlayerVariablesData => CachedGameEventsResponse?.PlayerVariableValues;

    private GetGameEventsResponse? CachedGameEventsResponse
    {
        get => Time.UtcNow < cachedGameEventsExpirationUtc ? field : null;
        set
        {
            field = value;
            // No event may be shown after it has disappeared.
            if (value != null)
                cachedGameEventsExpirationUtc = value.GameEvents.Select(detail => detail.DisappearTimeUtc).Append(Time.UtcNow + cacheLifeSpan).Min();
            HandleUpdatedGameEventsCachedList(value?.GameEvents ?? []);
        }
    }

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetGameEvents(ignoreCache: true), nameof(GetGameEvents), 1, false)];

    public FrameTask Dispose()
    {
        CachedGameEventsResponse = null;
        return FrameTask.CompletedTask;
    }

    /// <summary>None when the backend refuses.</summary>
    public async FrameTask<GetGameEventsResponse?> GetGameEvents(bool ignoreCache = false)
    {
        if (!ignoreCache && CachedGameEventsResponse is { } cached)
        {
            log.Info("Retrieving cached game events response.");
            return cached;
        }

        try
        {
            log.Info("Begin retrieving events");
            var answer = await EventsService.Instance.GetGameEvents();
            CachedGameEventsResponse = answer;
            log.Info("Retrieved all events");
            return answer;
        }
        catch (RequestErrorException e)
        {
            log.Fatal("Unsupported", new UnhandledRequestErrorException(e));
            return null;
        }
    }

    /// <summary>Takes over events and variables that came with another answer of the backend.</summary>
    public void UpdateCachedGameEventsAndPlayerVariables(List<GameEventDetail>? gameEventDetails, SerializableValueContainer? playerVariablesData)
    {
        if (CachedGameEventsResponse is not { } cached)
            return;
        if (gameEventDetails is { Count: > 0 })
        {
            var events = new OrderedDictionary<string, GameEventDetail>(cached.GameEvents.Select(detail => KeyValuePair.Create(detail.ContextId, detail)));
            foreach (var detail in gameEventDetails)
                events[detail.ContextId] = detail;
            cached.GameEvents = [.. events.Values];
            HandleUpdatedGameEventsCachedList(cached.GameEvents);
        }

        if (playerVariablesData is { Count: > 0 })
            cached.PlayerVariableValues = playerVariablesData;
    }

    private void HandleUpdatedGameEventsCachedList(List<GameEventDetail> gameEvents)
    {
        foreach (var detail in gameEvents)
            detail.Owner = ThisClientEternalPlayerContext.Instance;
        OnUpdatedGameEventsCache.Invoke(gameEvents);
    }
}
