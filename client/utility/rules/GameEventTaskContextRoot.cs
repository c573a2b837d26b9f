using Trailvex.Client.Events;

namespace Trailvex.Client.Utility;

/// <summary>Holds one task of a player's game event for the bindings below it. A screen sets the first one.</summary>
public class GameEventTaskContextRoot : ContextRoot<IEternalGameEventTaskContext>
{
    /// <inheritdoc cref="GameEventContextRoot.OnCurrentEventContextUpdated"/>
    public event Action<IEternalGameEventTaskContext?> OnCurrentEventTaskContextUpdated
    {
        add => OnContextUpdated.Action += value;
        remove => OnContextUpdated.Action -= value;
    }

    public IEternalGameEventTaskContext? CurrentEventTaskContext { get => Context; set => Context = value; }

    /// <summary>Finds the same task in the new records; null when it is gone.</summary>
    public void OnGameEventsUpdated(List<GameEventDetail> gameEvents)
    {
        if (CurrentEventTaskContext is not { Event: { } gameEvent } current)
            return;
        var record = gameEvents.Find(detail => detail.ContextId == gameEvent.ContextId)
            ?? gameEvents.Find(detail => detail.ContentId == gameEvent.TheGameEventId);
        CurrentEventTaskContext = record?.GetTask(current.ContextId);
    }

    protected override void OnEnable() => EventsController.Instance.OnUpdatedGameEventsCache += OnGameEventsUpdated;

    protected override void OnDisable()
    {
        // On quit, the controllers may be destroyed first.
        if (EventsController.InstanceExists)
            EventsController.Instance.OnUpdatedGameEventsCache -= OnGameEventsUpdated;
    }
}
