/*
 * Takes a task out of the live event that the context belongs to. Both ways of firing evaluate
 * TaskToRemove first and pass the result to Remove, which finds the event through ContextOwners.
 * FireAsync awaits the evaluation and the removal, while Fire awaits neither.
 */
namespace OskelShared.Package.Rules;

/// <summary>Removes a task from a live event.</summary>
public class RemoveTaskFromGameEventTrigger : Trigger, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    [DynamicContext, ValueType(typeof(GameEventTaskContextValue))]
    public IValue? TaskToRemove;

    protected internal override void Fire<C>(C context) => Remove(context, ResolveContextToRemove(context)).RaiseOrForget();

    protected internal override async FrameTask FireAsync<C>(C context) => await Remove(context, await ResolveContextToRemoveAsync(context));

    /// <summary>
    /// The as cast turns a value of another kind into null, and Remove answers null with a
    /// completed task, without looking up the event.
    /// </summary>
    public IEternalGameEventTaskContext? ResolveContextToRemove<C>(C context) where C : class =>
        (TaskToRemove.ProvideIn(context) as GameEventTaskContextValue)?.Value;

    public async FrameTask<IEternalGameEventTaskContext?> ResolveContextToRemoveAsync<C>(C context) where C : class =>
        (await TaskToRemove.ProvideInAsync(context) as GameEventTaskContextValue)?.Value;

    /// <summary>Does nothing for a task that is already removed.</summary>
    private static FrameTask Remove(object context, IEternalGameEventTaskContext? task) =>
        task is null ? FrameTask.CompletedTask : ContextOwners.EventOf(context)!.RemoveTask(task);
}
