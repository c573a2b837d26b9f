using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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

    public virtual bool Completed => detail.IsCompleted;
    public virtual bool RewardClaimed => detail.RewardClaimed;

    public virtual void UpdatePlayerProgress(int newProgress)
    {
    }

    public virtual IValue? GetValue(VariableDefinition variableDefinition) => throw new NotImplementedException("Not Yet");
}
