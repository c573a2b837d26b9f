/*
 * Holds a player's progress on one task of a live event: its points, label and rewards. The task
 * knows its event only through EventDetail, which is not serialised, so a task that was just
 * deserialised has no event until the event's Tasks property is read.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.GameEvents;

/// <summary>One task of a player's live event.</summary>
public class GameEventTaskDetail : GameEventCommonDetails<GameEventTask>, IEternalGameEventTaskContext
{
    private List<GameEventScoreBasedRewardDetail>? taskRewards;

    public string? ScoreLabel { get; set; }
    public int Points { get; set; }
    public List<GameEventScoreBasedRewardDetail> TaskRewards { get => taskRewards ??= []; set => taskRewards = value; }

    /// <summary>Set by the event when its tasks are read.</summary>
    [JsonIgnore] public GameEventDetail? EventDetail { get; set; }
    [JsonIgnore] public IEternalGameEventContext? Event => EventDetail;
    [JsonIgnore] public string TheGameEventTaskId => ContentId;
    [JsonIgnore] public GameEventTask? TheGameEventTask => Content;

    /// <summary>
    /// Other tasks are looked up through the event. Null while this task has no event, and when the
    /// event has no task with that id.
    /// </summary>
    protected override IEternalGameEventTaskContext? FindTask(string contextId) => Event?.GetTask(contextId);

    public virtual void AddPoints(int points) => Points += points;
    public virtual void OnTaskHasBeenAddedToEvent() { }
    public virtual void OnTaskBeingRemovedFromEvent() { }
}
