using Trailvex.Client.Host;
using Trailvex.Client.Missions;

namespace Trailvex.Client.Store;

/// <summary>Tests whether exactly <see cref="NumberCompleted"/> quests of an active quest line are completed and claimed.</summary>
public class QuestCondition : Tutorial.Condition
{
    public Actions Action;
    public string? QuestLineId;
    public int NumberCompleted;

    /// <summary>Null without an id, for an unknown one, and before the content registry exists.</summary>
    public QuestLine? QuestLine
    {
        get => QuestLineId != null && GameDataController.InstanceExists ? GameDataController.Instance.Get<QuestLine>(QuestLineId) : null;
        set => QuestLineId = value?.Id;
    }

    public override bool Evaluate() => Action switch
    {
        Actions.DoesQuestLineHaveQuestsCompleted => QuestLine is { } line && QuestController.Instance.DoesQuestLineHaveQuestsCompleted(line, NumberCompleted),
        var other => throw new NotImplementedException($"Action: {other} is not setup!"),
    };

    public enum Actions
    {
        DoesQuestLineHaveQuestsCompleted = 0,
    }
}
