/*
 * Holds what running objectives share: the link to their content, their state and clock, and the
 * wait before they leave their owner. Subclasses decide when the state changes. Around their
 * triggers they call PublishTimeRemaining, which puts the time left into the shared
 * EventParameters, and afterwards clear it with null.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A character's running objective.</summary>
public abstract class BaseObjectiveContext<Tobjective, Tcontext> : IObjectiveContext
    where Tobjective : BaseObjective<Tcontext>
    where Tcontext : BaseObjectiveContext<Tobjective, Tcontext>
{
    private static readonly string ContextClassName = typeof(Tcontext).Name;

    /// <summary>
    /// TheObjective and TheObjectiveId both work on this link; only the id is written to JSON.
    /// </summary>
    private ContentLink<Tobjective> objective;

    public ObjectiveState ObjectiveState { get; protected set; }

    /// <summary>How long the objective stays with its owner after it has ended.</summary>
    public TimeSpan WaitTimeAfterObjective { get; set; }

    [JsonIgnore]
    public Tobjective? TheObjective
    {
        get => objective.Content;
        set => objective.Content = value;
    }

    public string? TheObjectiveId
    {
        get => objective.Id;
        set => objective.Id = value;
    }

    [JsonIgnore] public string TheObjectiveName => TheObjective!.Name;
    [JsonIgnore] public ICharacterContext? Owner { get; set; }
    public TimeSpan TotalElapsedTime { get; protected set; }

    /// <summary>
    /// Relies on the order of ObjectiveState, where each ended state comes after InProgress.
    /// </summary>
    [JsonIgnore] public bool HasEnded => ObjectiveState > ObjectiveState.InProgress;

    public abstract void StartObjective();
    public abstract void UpdateObjective(TimeSpan elapsedTime);
    public abstract void EndObjectiveNow();

    public IDisposable CreateTracelogContext() =>
        Tracelog.Current.StartNewContext(ContextClassName, [new("ObjectiveId", TheObjectiveId)]);

    /// <summary>
    /// The cast needs a subclass to pass itself or one of its base classes as Tcontext.
    /// </summary>
    protected void FireTriggersWithLogging(string name, ITrigger<Tcontext>? trigger) => trigger.FireWithTrace(name, (Tcontext)this);

    /// <summary>Lets the triggers and conditions that follow read how much time is left.</summary>
    protected void PublishTimeRemaining()
    {
        var remaining = TheObjective!.TimeWindow - TotalElapsedTime;
        // Never negative: 61 seconds into a window of 60 publishes zero, not -1.
        PublishTimeRemaining(remaining > TimeSpan.Zero ? remaining : TimeSpan.Zero);
    }

    protected static void PublishTimeRemaining(TimeSpan? remaining) =>
        EventParameters.ObjectiveTimeRemaining = remaining is { } time ? new TimeSpanValue(time) : null;

    /// <summary>Counts down the wait after the end, then removes the objective from its owner.</summary>
    protected bool LeavesOwner(TimeSpan elapsedTime)
    {
        // With a wait of 2 seconds and updates of 0.5, the fourth call removes the objective; with
        // no wait, the first does.
        WaitTimeAfterObjective -= elapsedTime;
        if (WaitTimeAfterObjective > TimeSpan.Zero)
            return false;
        Owner!.RemoveObjective(this);
        return true;
    }
}
