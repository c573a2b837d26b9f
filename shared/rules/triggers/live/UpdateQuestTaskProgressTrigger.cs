/*
 * Changes a player's progress on a quest task. SetValue combines the current progress, Operation
 * and Value into one value, so both ways of firing only evaluate it and pass the number to
 * UpdateQuestTask. That method hands over the result as the new total, not as an increment, so the
 * operation must already be worked in.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[EternalQuestTaskContext]
public class UpdateQuestTaskProgressTrigger : ITrigger<IEternalQuestTaskContext>
{
    public ValueOperation Operation;
    [DynamicContext, NumericValue] public IValue? Value = new IntValue(0);

    /// <summary>The value that the progress is set to.</summary>
    [JsonIgnore, SkipContextAttributeProcessing]
    public IValue<IEternalQuestTaskContext> SetValue =>
        (IValue<IEternalQuestTaskContext>)MathValueUtils.ProvideValueToSet(CurrentQuestTaskProgress.Instance, Operation, Value ?? NullValue.Instance)!;

    public void Fire(IEternalQuestTaskContext context)
    {
        using var trace = Tracelog.Current.StartNewContext(nameof(UpdateQuestTaskProgressTrigger));
        UpdateQuestTask(context, (INumericValue)SetValue.ProvideValue(context)!);
    }

    public async FrameTask FireAsync(IEternalQuestTaskContext context)
    {
        using var trace = Tracelog.Current.StartNewContext(nameof(UpdateQuestTaskProgressTrigger));
        UpdateQuestTask(context, (INumericValue)(await SetValue.ProvideValueAsync(context))!);
    }

    public static void UpdateQuestTask(IEternalQuestTaskContext context, INumericValue newProgressValue)
    {
        // Read before the update, because the log line needs the progress that the update
        // replaces.
        var oldProgress = context.Progress;
        var newProgress = newProgressValue.AsInt();
        context.UpdatePlayerProgress(newProgress);
        Tracelog.Current.Log("Updated quest task progress from {OldProgress} to {NewProgress}", oldProgress, newProgress);
    }
}
