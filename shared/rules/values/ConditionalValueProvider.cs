/*
 * Tests a condition and evaluates only the branch that it selects, in the same context. Provide
 * and ProvideAsync take the same steps and must be kept alike. Both wrap the test in a trace
 * decision.
 */
namespace OskelShared.Package.Rules;

/// <summary>One of two values, chosen by a condition. The other is not evaluated.</summary>
[VantleDropdownPath("Conditional", "Conditional Value Provider")]
public sealed class ConditionalValueProvider : ComputedValue, IProvidedEverywhere
{
    [DynamicContext] public ICondition? IfCondition;
    [DynamicContext, DynamicValueType] public IValue? ThenValue;
    [DynamicContext, DynamicValueType] public IValue? ElseValue;

    public ConditionalValueProvider() { }

    public ConditionalValueProvider(ICondition? ifCondition, IValue? thenValue, IValue? elseValue)
    {
        IfCondition = ifCondition;
        ThenValue = thenValue;
        ElseValue = elseValue;
    }

    /// <summary>
    /// Both branches must be set, or this throws; a missing condition shows as "Condition".
    /// Example: no condition with the literals true and false gives
    /// ConditionalValueProvider({Condition?true:false}).
    /// </summary>
    public override string DescribeValue =>
        $"ConditionalValueProvider({{{IfCondition?.GetType().Name ?? "Condition"}?{ThenValue!.DescribeValue}:{ElseValue!.DescribeValue}}})";

    protected internal override IValue? Provide<C>(C context)
    {
        var decision = Tracelog.Current.StartDecision("If-Condition:");
        var result = IfCondition.TestIn(context, decision);
        // The decision is closed before the branch is evaluated, so it covers the condition alone.
        Tracelog.Current.EndDecision(decision);
        // A null branch throws in ProvideIn, but only when it is the one selected.
        return (result ? ThenValue : ElseValue).ProvideIn(context);
    }

    /// <summary>
    /// Overridden because the inherited version just wraps Provide, which would evaluate the
    /// condition and branch synchronously.
    /// </summary>
    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context)
    {
        var decision = Tracelog.Current.StartDecision("If-Condition:");
        var result = await IfCondition.TestInAsync(context, decision);
        Tracelog.Current.EndDecision(decision);
        return await (result ? ThenValue : ElseValue).ProvideInAsync(context);
    }
}
