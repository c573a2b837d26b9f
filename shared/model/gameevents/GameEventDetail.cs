/*
 * Holds one player's progress in a live event: the score, the tasks and the rewards for score and
 * rank. Rules see the tasks through the context interface, which hands them a separate list, while
 * GetTask and RemoveTask work on the Tasks property. The list properties create a missing list on
 * first read. Adding a task and starting the event do nothing here and are left to overrides.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.GameEvents;

/// <summary>A player's live event. Rules read it and change its score here.</summary>
public class GameEventDetail : GameEventCommonDetails<GameEvent>, IEternalGameEventContext
{
    private List<GameEventTaskDetail>? tasks;
    /// <summary>
    /// Null until RemoveTask is given a task, then a copy of the tasks that remained.
    /// </summary>
    private List<GameEventTaskDetail>? tasksAfterRemoval;
    private List<GameEventScoreBasedRewardDetail>? scoreBasedRewards;
    private List<GameEventRankBasedRewardDetail>? rankBasedRewards;

    public DateTimeOffset EndTimeUtc { get; set; }

    /// <summary>When unclaimed rewards are lost.</summary>
    public DateTimeOffset DisappearTimeUtc { get; set; }
    public int Score { get; set; }

    public List<GameEventTaskDetail> Tasks
    {
        get
        {
            tasks ??= [];
            // Each read sets the back-reference again, because it is not serialised and the list
            // may have gained tasks since the last read.
            foreach (var task in tasks)
                task.EventDetail = this;
            return tasks;
        }
        set
        {
            tasks = value;
            // Drops the copy made from the former list, which the interface would otherwise go on
            // returning.
            tasksAfterRemoval = null;
        }
    }

    public List<GameEventScoreBasedRewardDetail> ScoreBasedRewards { get => scoreBasedRewards ??= []; set => scoreBasedRewards = value; }
    public List<GameEventRankBasedRewardDetail> RankBasedRewards { get => rankBasedRewards ??= []; set => rankBasedRewards = value; }

    [JsonIgnore] public IEternalPlayerContext? Owner { get; set; }
    [JsonIgnore] public string TheGameEventId => ContentId;
    [JsonIgnore] public GameEvent? TheGameEvent => Content;

    /// <summary>
    /// Rules may remove a task while they loop over this. The loop runs on a copy, and RemoveTask
    /// replaces that copy rather than editing it, so the enumeration isn't broken by the change.
    /// </summary>
    IEnumerable<IEternalGameEventTaskContext> IEternalGameEventContext.Tasks => tasksAfterRemoval ?? [.. Tasks];

    protected override IEternalGameEventTaskContext? FindTask(string contextId) => GetTask(contextId);

    public virtual void AddScore(int score) => Score += score;

    /// <summary>
    /// The search goes through Tasks, so a task that is found has its EventDetail set. Null when no
    /// task has the id.
    /// </summary>
    public virtual IEternalGameEventTaskContext? GetTask(string taskContextId) =>
        Tasks.Find(task => task.ContextId == taskContextId);

    /// <summary>Only the backend adds tasks.</summary>
    public virtual FrameTask<IEternalGameEventTaskContext?> AddTask(GameEventTask task, List<VariableValuePair>? overrideInitialVariables) =>
        FrameTask<IEternalGameEventTaskContext?>.FromResult(null);

    public virtual FrameTask RemoveTask(IEternalGameEventTaskContext? gameEventTaskCtx)
    {
        if (gameEventTaskCtx is not null)
        {
            // Matches by id and not by instance, so another object for the same task removes it
            // too.
            Tasks.RemoveAll(task => task.ContextId == gameEventTaskCtx.ContextId);
            tasksAfterRemoval = [.. Tasks];
        }
        return FrameTask.CompletedTask;
    }

    public virtual FrameTask OnEventStartedForPlayer() => FrameTask.CompletedTask;
}
