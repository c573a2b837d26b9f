/*
 * Presents a QuestDetail and its tasks through the rules engine's interface. The task contexts are
 * created once, but their state is read from the records on each access, so a changed record shows
 * without rebuilding them.
 */
namespace Trailvex.Client.Player;

/// <summary>One quest of the player, read from the backend's record.</summary>
public class ClientEternalQuestContext : ClientEternalQuestContextLike, IEternalQuestContext
{
    private readonly List<IEternalQuestTaskContext> Tasks;

    public ClientEternalQuestContext(IEternalQuestLineContext questLineContext, QuestDetail detail)
    {
        QuestLineContext = questLineContext;
        Detail = detail;
        // Each task gets this quest as its parent. A task added to the record later gets no
        // context here.
        Tasks = [.. detail.Tasks.Select(task => new ClientEternalQuestTaskContext(this, task))];
    }

    public QuestDetail Detail { get; }
    public virtual IEternalQuestLineContext QuestLineContext { get; }
    public virtual string ContextId => Detail.ContextId;
    public virtual Quest? TheQuest => Detail.Content;
    public virtual string TheQuestId => Detail.ContentId;
    /// <summary>
    /// Returns a new list, so callers can change it without touching the quest's own.
    /// </summary>
    public virtual List<IEternalQuestTaskContext> AllTasks => [.. Tasks];
    public virtual List<IEternalQuestTaskContext> IncompleteTasks => Tasks.FindAll(task => !task.Completed);
    /// <summary>
    /// Includes tasks with unclaimed rewards. A quest can therefore have all its tasks in this list
    /// and still not be Completed.
    /// </summary>
    public virtual List<IEternalQuestTaskContext> CompletedTasks => Tasks.FindAll(task => task.Completed);
    public virtual List<IEternalQuestTaskContext> CompletedAndRewardedTasks => Tasks.FindAll(task => task.Completed && task.RewardClaimed);

    /// <summary>Whether every task's reward is claimed.</summary>
    public virtual bool Completed => Detail.AllTasksCompletedAndClaimed;

    public virtual bool RewardClaimed => Detail.RewardClaimed;

    public IValue? GetValue(VariableDefinition variableDefinition) => throw new NotImplementedException("Not Yet");
}
