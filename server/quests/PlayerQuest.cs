/*
 * Joins the stored detail of a quest with one PlayerQuestTask per task, and shows both to quest
 * logic as a context. Its properties are computed from the detail objects at each read, so they
 * follow progress and claims made elsewhere. Actions come from the owning line and go to the tasks
 * one after another.
 */
namespace Trailvex.Server;

/// <summary>One quest of a player's quest line.</summary>
public sealed class PlayerQuest : ActionListener, IEternalQuestContext
{
    private readonly List<PlayerQuestTask> tasks;

    internal PlayerQuest(PlayerQuestLine line, QuestDetail detail)
    {
        (Line, Detail) = (line, detail);
        // VariablesOf returns the container that the line saves, so values that a task stores are
        // part of the line's JSON.
        tasks = detail.Tasks.ConvertAll(task => new PlayerQuestTask(this, task, line.VariablesOf(task)));
    }

    public PlayerQuestLine Line { get; }
    public QuestDetail Detail { get; }
    public IEternalQuestLineContext QuestLineContext => Line;
    public string ContextId => Detail.ContextId;
    public Quest? TheQuest => Detail.Content;
    public string TheQuestId => Detail.ContentId;
    public List<IEternalQuestTaskContext> AllTasks => [.. tasks];
    public List<IEternalQuestTaskContext> IncompleteTasks => [.. tasks.Where(task => !task.Completed)];
    public List<IEternalQuestTaskContext> CompletedTasks => [.. tasks.Where(task => task.Completed)];
    public List<IEternalQuestTaskContext> CompletedAndRewardedTasks => [.. tasks.Where(task => task.RewardClaimed)];
    /// <summary>
    /// True for a quest without tasks too. It doesn't move the line on; a claimed reward does.
    /// </summary>
    public bool Completed => tasks.TrueForAll(task => task.Completed);
    public bool RewardClaimed => Detail.RewardClaimed;

    internal override async FrameTask React(PlayerAction action)
    {
        foreach (var task in tasks)
            await task.React(action);
    }
}
