/*
 * Carries the settings for storing a number with an inventory item, while firing it here changes
 * no item. Fire logs a message, and FireAsync does the same and then yields once; neither
 * evaluates the configured values or runs the follow-up triggers. ExecuteTriggerAsync is a static
 * helper that runs one trigger and keeps its failure from the caller.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Names a value to store with an item of the player. Only the backend may store it, so here it is traced.</summary>
public class UpdateItemInstanceEffectMetaValueTrigger : Trigger, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    [DynamicContext, ValueType(typeof(InventoryItemInstanceValue))] public IValue? ItemInstance;
    [DynamicContext, NumericValue] public IValue? NewValue;
    public string DataKey = "Skill1Effect";
    [JsonIgnore, DynamicContext] public List<ITrigger> OnSuccessfullyUpdatedItemTriggers = [];
    [JsonIgnore, DynamicContext] public List<ITrigger> OnFailedToUpdateItemTriggers = [];

    /// <summary>
    /// Reduces the list to a single trigger on each read; the result may be null, which
    /// ExecuteTriggerAsync accepts.
    /// </summary>
    [JsonIgnore, SkipContextAttributeProcessing]
    public ITrigger? OnSuccessfullyUpdatedItemTrigger => MultiTrigger.GetSingleTrigger(OnSuccessfullyUpdatedItemTriggers);

    [JsonIgnore, SkipContextAttributeProcessing]
    public ITrigger? OnFailedToUpdateItemTrigger => MultiTrigger.GetSingleTrigger(OnFailedToUpdateItemTriggers);

    protected internal override void Fire<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext(nameof(UpdateItemInstanceEffectMetaValueTrigger));
        Tracelog.Current.Log("This trigger does not do anything on the client. The client is not allowed to modify item instances like this.");
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        Fire(context);
        await FrameTask.Yield(FrameStep.Update);
    }

    /// <summary>Fires a trigger that supports the context, and catches its exceptions.</summary>
    public static async FrameTask ExecuteTriggerAsync<C>(C context, ITrigger? triggerToExecute)
    {
        // A null trigger fails this test too, as does one that doesn't support the context type C,
        // and both are skipped without a log line.
        if (triggerToExecute is not ITrigger<C> trigger)
            return;
        try
        {
            await trigger.FireAsync(context);
        }
        catch (Exception error)
        {
            Tracelog.Current.Log("A trigger failed after the update of an item instance: {Message}", error.Message);
        }
    }
}
