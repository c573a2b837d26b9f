/*
 * Presents a QuestTaskDetail through the rules engine's interface. Everything is read straight
 * from the record, and progress can't be changed from here, neither by the setter nor by
 * UpdatePlayerProgress.
 */
namespace Trailvex.Client.Player;

/// <summary>One task of a quest, read from the backend's record.</summary>
public class ClientEternalQuestTaskContext(IEternalQuestContext questContext, QuestTaskDetail detail) : ClientEternalQuestContextLike, IEternalQuestTaskContext
{
    public QuestTaskDetail Detail => detail;
    public virtual IEternalQuestContext QuestContext => questContext;
    public virtual string ContextId => detail.ContextId;
    public virtual QuestTask? TheQuestTask => detail.Content;
    public virtual string TheQuestTaskId => detail.ContentId;

    /// <summary>Setting it does nothing.</summary>
    public virtual int Progress { get => detail.Progress; set { } }

    /// <summary>
    /// Independent of RewardClaimed: a finished task stays unclaimed until the record says
    /// otherwise.
    /// </summary>
    public virtual bool Completed => detail.IsCompleted;
    public virtual bool RewardClaimed => detail.RewardClaimed;

    public virtual void UpdatePlayerProgress(int newProgress)
    {
    }

    /// <summary>
    /// Throws instead of returning null, so callers can't take it for a missing value.
    /// </summary>
    public virtual IValue? GetValue(VariableDefinition variableDefinition) => throw new NotImplementedException("Not Yet");
}
