/*
 * Joins a quest task's stored detail and variables with the content that defines it. Progress is
 * written through to the detail, values to the variable container, and React fires the content's
 * trigger for an action with this object as the context.
 */
namespace Trailvex.Server;

/// <summary>One task of a player's quest, with its variables.</summary>
public sealed class PlayerQuestTask(PlayerQuest quest, QuestTaskDetail detail, SerializableValueContainer variables) : ActionListener, IEternalQuestTaskContext
{
    public QuestTaskDetail Detail { get; } = detail;
    public IEternalQuestContext QuestContext => quest;
    public string ContextId => Detail.ContextId;
    public QuestTask? TheQuestTask => Detail.Content;
    public string TheQuestTaskId => Detail.ContentId;
    public bool Completed => TheQuestTask is not null && Detail.IsCompleted;
    public bool RewardClaimed => Detail.RewardClaimed;

    /// <summary>Stops at the target.</summary>
    public int Progress
    {
        get => Detail.Progress;
        // With a target of 10, setting 13 stores 10 and setting -1 stores 0. Without content the
        // target is 0, so progress stays 0.
        set => Detail.Progress = Math.Clamp(value, 0, (int)(TheQuestTask?.CompletionProgress ?? 0));
    }

    public void UpdatePlayerProgress(int newProgress) => Progress = newProgress;

    public IValue? GetValue(VariableDefinition variableDefinition) =>
        variables.GetOrDefaultValue(variableDefinition.Id, variableDefinition.StartingValue ?? NullValue.Instance);

    public void SetValue(VariableDefinition variableDefinition, IValue? value)
    {
        // Null erases the entry, so the variable reads as its starting value again.
        if (value is null)
            variables.EraseValue(variableDefinition.Id);
        else
            variables.WriteValue(variableDefinition.Id, value);
    }

    public void SetValues(List<VariableValuePair>? variableValues)
    {
        foreach (var pair in variableValues ?? [])
            if (pair.Variable is not null)
                SetValue(pair.Variable, pair.Value);
    }

    internal override async FrameTask React(PlayerAction action)
    {
        // A completed task or one without a trigger for this action isn't marked as changed.
        if (Completed || action.OfQuestTask(TheQuestTask) is not { } trigger)
            return;
        quest.Line.HasChanged = true;
        await Reaction.Fire(trigger, this, TheQuestTask);
    }
}
