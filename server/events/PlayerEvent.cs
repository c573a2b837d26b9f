/*
 * Holds the state of one event instance: its score, variables, tasks and claimed rewards.
 * PlayerEvents creates an instance and calls Begin once, or restores it from stored JSON with
 * FromJson; afterwards React passes the player's actions to the triggers of the event and its
 * tasks. HasChanged links this to storage, since PlayerEvents writes only flagged instances and
 * then clears the flag.
 */
using Newtonsoft.Json;

namespace Trailvex.Server;

/// <summary>A live event of a player, for one window of its schedule.</summary>
public sealed class PlayerEvent : GameEventDetail
{
    private HashSet<string>? claimedEntries;

    /// <summary>The claimed reward entries, each prefixed with its context id.</summary>
    public HashSet<string> ClaimedEntries { get => claimedEntries ??= []; set => claimedEntries = value; }

    /// <summary>When the score last changed. Among equal scores the earlier one is listed first.</summary>
    public DateTimeOffset ScoredAt { get; set; }

    [JsonIgnore] internal bool HasChanged { get; set; }
    /// <summary>
    /// Both ends count as open. PlayerEvents may create an instance up to a second early, and this
    /// stays false until its start.
    /// </summary>
    [JsonIgnore] internal bool IsOpen => StartTimeUtc <= Time.UtcNow && Time.UtcNow <= EndTimeUtc;
    /// <summary>
    /// False while the content is unknown. Owner must be set before this is read, as FromJson and
    /// PlayerEvents.OpenDue do.
    /// </summary>
    [JsonIgnore] internal bool AdmitsPlayer => Content is { } content && (!content.ParticipationRequiresEmailVerification || Owner!.PlayerVerified);
    /// <summary>
    /// Entries that start with the event's own context id are claims on the event itself; any other
    /// prefix counts as a task's.
    /// </summary>
    [JsonIgnore] internal bool HasClaimedATaskReward => ClaimedEntries.Any(key => !key.StartsWith(ContextId, StringComparison.Ordinal));

    internal static PlayerEvent FromJson(string json, IEternalPlayerContext owner)
    {
        // The converter creates each task as a PlayerEventTask; otherwise restored tasks would
        // lack its rules for adding points.
        var gameEvent = PlainJson.Read<PlayerEvent>(json, new PlayerEventTask.Creation());
        gameEvent.Owner = owner;
        return gameEvent;
    }

    /// <summary>Ignored outside the event's window.</summary>
    public override void AddScore(int score)
    {
        // A score of 0 returns here so that ScoredAt, which decides ties, stays as it was.
        if (!IsOpen || !AdmitsPlayer || score == 0)
            return;
        // Added as long, so a sum above int.MaxValue is capped instead of wrapping round to a
        // negative. A score of 5 with -8 added becomes 0.
        Score = (int)Math.Clamp(Score + (long)score, 0, int.MaxValue);
        ScoredAt = Time.UtcNow;
    }

    public override async FrameTask<IEternalGameEventTaskContext?> AddTask(GameEventTask task, List<VariableValuePair>? overrideInitialVariables)
    {
        var added = new PlayerEventTask
        {
            ContextId = Guid.NewGuid().ToString(),
            ContentId = task.Id,
            StartTimeUtc = Time.UtcNow,
            Points = task.StartingTaskPoints,
            EventDetail = this,
        };
        // Overrides follow the task's own initial values in the list; null adds none.
        added.SetValues([.. task.InitialVariables.Select(pair => new VariableValuePair(pair.Variable, pair.InitialValue)), .. overrideInitialVariables ?? []]);
        // Added before its trigger fires, so that reactions already find the task in the event.
        Tasks = [.. Tasks, added];
        await Reaction.Fire(task.AfterEventTaskAddedTrigger, added, task);
        return added;
    }

    public override async FrameTask RemoveTask(IEternalGameEventTaskContext? gameEventTaskCtx)
    {
        // Fires while the task is still part of the event. Without a known task there is nothing
        // to fire, but the base method still runs.
        if (gameEventTaskCtx?.TheGameEventTask is { } task)
            await Reaction.Fire(task.BeforeEventTaskRemovedTrigger, gameEventTaskCtx, task);
        await base.RemoveTask(gameEventTaskCtx);
    }

    /// <summary>Initialises the event's variables and tasks, then fires its start triggers.</summary>
    internal async FrameTask Begin()
    {
        var content = Content!;
        // Variables come first, because the triggers of the default tasks and of the start may
        // read them. Each is set before the next value is computed.
        foreach (var pair in content.InitialVariables)
            if (pair.Variable is not null)
                SetValue(pair.Variable, pair.InitialVarValue is { } value ? await value.ProvideValueAsync(this) : null);
        foreach (var entry in content.DefaultTasks)
            await AddTask(
                entry.GameEventTask!,
                entry.OverrideGameEventTaskVariables?.Variables?.ConvertAll(pair => new VariableValuePair(pair.CurrentVariable, pair.Value)));
        // Marks the new instance for its first write to the database.
        HasChanged = true;
        await Reaction.Fire(content.EventStartedForPlayerTrigger, this, content);
    }

    internal async FrameTask React(PlayerAction action)
    {
        if (action.OfEvent(Content) is { } trigger)
        {
            HasChanged = true;
            await Reaction.Fire(trigger, this, Content);
        }
        // Copied because reactions may add or remove tasks during the loop. The copy is made after
        // the event's own trigger, so a task added by that trigger still gets this action, while
        // one added by a task's trigger does not.
        foreach (var task in Tasks.ToList())
        {
            if (action.OfEventTask(task.Content) is not { } taskTrigger)
                continue;
            HasChanged = true;
            await Reaction.Fire(taskTrigger, task, task.Content);
        }
    }
}
