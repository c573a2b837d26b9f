namespace OskelShared.Package.Rules;

/// <summary>Sends the progress towards the next checkpoint.</summary>
public class SendObjectiveCheckpointProgressMessage : Trigger, IFiredIn<ICharacterContext>, IFiredIn<ObjectiveContext>, IFiredIn<ExpositionObjectiveContext>
{
    /// <summary>To everybody in the battle, or only to the character that the trigger is fired for.</summary>
    public bool Broadcast = true;
    [DynamicContext, NumericValue] public IValue? ProgressAmountValue;
    [DynamicContext, NumericValue] public IValue? ProgressMaxValue;

    protected internal override void Fire<C>(C context) =>
        SendMessageTrigger.Deliver(ContextOwners.CharacterOf(context), new ObjectiveCheckpointProgressDetail
        {
            ProgressMax = ResolveValueForContext(context, ProgressMaxValue),
            ProgressAmount = ResolveValueForContext(context, ProgressAmountValue),
        }, Broadcast);

    private static float ResolveValueForContext<C>(C context, IValue? value) => ((INumericValue)value.ProvideIn(context)!).AsFloat();
}
