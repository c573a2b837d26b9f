/*
 * Switches the context: TaskToUse is evaluated against the context that fires this trigger, and
 * the configured triggers are then fired with the resulting task. GenericMultiTrigger reduces
 * their list to one trigger. If the trigger or the task is missing, nothing is fired.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires triggers against one task of a live event.</summary>
public class UseGameEventTaskContextTrigger : Trigger, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    [DynamicContext, ValueType(typeof(GameEventTaskContextValue))]
    public IValue? TaskToUse;

    [JsonIgnore, EternalGameEventTaskContext, CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<ITrigger> TriggersList = [];

    [JsonIgnore, SkipContextAttributeProcessing]
    public ITrigger<IEternalGameEventTaskContext>? Trigger => GenericMultiTrigger.GetSingleTrigger<IEternalGameEventTaskContext>(TriggersList);

    protected internal override void Fire<C>(C context)
    {
        // The trigger is checked first, so a missing one also skips the evaluation of the task.
        if (Trigger is { } trigger && ResolveContextToUse(context) is { } task)
            trigger.Fire(task);
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        if (Trigger is { } trigger && await ResolveContextToUseAsync(context) is { } task)
            await trigger.FireAsync(task);
    }

    /// <summary>
    /// An unset TaskToUse and a value of another kind both give null.
    /// </summary>
    public IEternalGameEventTaskContext? ResolveContextToUse<C>(C context) where C : class =>
        TaskToUse is null ? null : (TaskToUse.ProvideIn(context) as GameEventTaskContextValue)?.Value;

    public async FrameTask<IEternalGameEventTaskContext?> ResolveContextToUseAsync<C>(C context) where C : class =>
        TaskToUse is null ? null : (await TaskToUse.ProvideInAsync(context) as GameEventTaskContextValue)?.Value;
}
