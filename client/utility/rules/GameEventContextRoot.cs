using Trailvex.Client.Events;

namespace Trailvex.Client.Utility;

/// <summary>
/// Provides the player's record of one game event to the bindings below it. Keeps it current, and notifies at least every two seconds, since what they show
/// can depend on the time.
/// </summary>
public class GameEventContextRoot : ContextRoot<IEternalGameEventContext>
{
    public const float SecondsBetweenAutoUpdates = 2;

    /// <summary>Chooses a record itself; otherwise a screen sets <see cref="CurrentEventContext"/>.</summary>
    public bool Automatic;

    public EventContextSelectionMode ContextSelectionMode;
    public GameEventGameDataAssetReference? GameEventReference;

    private float secondsSinceLastUpdate;

    /// <summary>Raised each time the context is set, even to the same value.</summary>
    public event Action<IEternalGameEventContext?> OnCurrentEventContextUpdated
    {
        add => OnContextUpdated.Action += value;
        remove => OnContextUpdated.Action -= value;
    }

    public IEternalGameEventContext? CurrentEventContext { get => Context; set => Context = value; }

    /// <param name="gameEventDetails">Null while the events are not known.</param>
    public void OnGameEventsUpdated(List<GameEventDetail>? gameEventDetails)
    {
        if (CurrentEventContext is { } current)
            CurrentEventContext = gameEventDetails?.Find(detail => detail.ContextId == current.ContextId)
                ?? PickContext(current.TheGameEvent, gameEventDetails);
        if (!Automatic || CurrentEventContext != null || GameEventReference == null)
            return;

        if (GameEventReference.Cached is { } gameEvent)
            CurrentEventContext = PickContext(gameEvent, gameEventDetails);
        else
            OnGameEventsUpdatedAsync(gameEventDetails).Forget();
    }

    public GameEventDetail? PickContext(GameEvent? gameEvent, List<GameEventDetail>? gameEventDetails)
    {
        var now = Time.UtcNow;
        var records = gameEventDetails?.Where(detail => detail.TheGameEvent == gameEvent) ?? [];
        return ContextSelectionMode switch
        {
            EventContextSelectionMode.PreferActiveEvent => records.MaxBy(detail => detail.EndTimeUtc),
            EventContextSelectionMode.PreferExpiredEvent => records.MaxBy(detail => (IsExpired(detail), detail.EndTimeUtc)),
            EventContextSelectionMode.OnlyActiveEvent => records.Where(detail => !IsExpired(detail)).MaxBy(detail => detail.EndTimeUtc),
            EventContextSelectionMode.OnlyExpiredEvent => records.Where(IsExpired).MaxBy(detail => detail.EndTimeUtc),
            _ => null,
        };

        bool IsExpired(GameEventDetail detail) => detail.EndTimeUtc < now;
    }

    protected override void OnEnable()
    {
        secondsSinceLastUpdate = SecondsBetweenAutoUpdates;
        EventsController.Instance.OnUpdatedGameEventsCache += OnGameEventsUpdated;
        if (Automatic && EventsController.Instance.CurrentEvents is { } events)
            OnGameEventsUpdated(events);
    }

    protected override void Update()
    {
        if (RefreshTimer.Passes(ref secondsSinceLastUpdate, SecondsBetweenAutoUpdates))
            OnGameEventsUpdated(EventsController.Instance.CurrentEvents);
    }

    protected override void OnDisable()
    {
        // On quit, the controllers may be destroyed first.
        if (EventsController.InstanceExists)
            EventsController.Instance.OnUpdatedGameEventsCache -= OnGameEventsUpdated;
    }

    private async FrameTask OnGameEventsUpdatedAsync(List<GameEventDetail>? gameEventDetails)
    {
        if (gameEventDetails == null)
            return;
        await GameEventReference!.LoadCached();
        OnGameEventsUpdated(gameEventDetails);
    }
}
