namespace Trailvex.Client;

/// <summary>The live events, the daily tasks and the player's part in them.</summary>
public partial class EventsController : GameController<EventsController>, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(EventsController));

    private static readonly TimeSpan cacheLifeSpan = TimeSpan.FromHours(1);

    private GetGameEventsResponse? cachedGameEventsResponse;
    private DateTimeOffset cachedGameEventsExpirationUtc;

    public List<GameEventDetail>? CurrentEvents => CachedGameEventsResponse?.GameEvents;

    /// <summary>The player's own variables, which come with the events.</summary>
    public SerializableValueContainer? PlayerVariablesData => CachedGameEventsResponse?.PlayerVariableValues;

    private GetGameEventsResponse? CachedGameEventsResponse => Time.UtcNow < cachedGameEventsExpirationUtc ? cachedGameEventsResponse : null;

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetGameEvents(ignoreCache: true), nameof(GetGameEvents), 1, false)];

    public FrameTask Dispose()
    {
        cachedGameEventsResponse = null;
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
            foreach (var detail in answer.GameEvents)
                detail.Owner = ThisClientEternalPlayerContext.Instance;
            // No event may be shown after it has disappeared.
            cachedGameEventsExpirationUtc = answer.GameEvents.Select(detail => detail.DisappearTimeUtc).Append(Time.UtcNow + cacheLifeSpan).Min();
            cachedGameEventsResponse = answer;
            log.Info("Retrieved all events");
            return answer;
        }
        catch (RequestErrorException e)
        {
            log.Fatal("Unsupported", new UnhandledRequestErrorException(e));
            return null;
        }
    }
}
