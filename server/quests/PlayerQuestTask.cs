/*
 * Gives quest logic access to a task's progress and variables, and fires the task's reaction when
 * a player action concerns it. Both live in objects that the line saves, but setting them here
 * doesn't mark the line as changed; React does that.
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
    /// <summary>
    /// Without its content a task counts as incomplete, whatever the detail says.
    /// </summary>
    public bool Completed => TheQuestTask is not null && Detail.IsCompleted;
    public bool RewardClaimed => Detail.RewardClaimed;

    /// <summary>Capped at the target.</summary>
    public int Progress
    {
        get => Detail.Progress;
        // With a target of 5, 7 is stored as 5 and -1 as 0. Without content the target is 0, so
        // progress becomes 0.
        set => Detail.Progress = Math.Clamp(value, 0, (int)(TheQuestTask?.CompletionProgress ?? 0));
    }

    public void UpdatePlayerProgress(int newProgress) => Progress = newProgress;

    public IValue? GetValue(VariableDefinition variableDefinition) => variables.Read(variableDefinition);

    public void SetValue(VariableDefinition variableDefinition, IValue? value) => variables.Store(variableDefinition, value);

    public void SetValues(List<VariableValuePair>? variableValues) => this.SetNamed(variableValues);

    internal override async FrameTask React(PlayerAction action)
    {
        if (Completed || action.OfQuestTask(TheQuestTask) is not { } trigger)
            return;
        // Set before the reaction, which may alter progress or variables. Changes made by a
        // reaction that then fails are thus still marked for saving.
        quest.Line.HasChanged = true;
        await Reaction.Fire(trigger, this, TheQuestTask);
    }
}
