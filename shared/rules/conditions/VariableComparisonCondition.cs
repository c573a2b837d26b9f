/*
 * Reads a variable, gets a second operand from a provided value or another variable, and passes
 * both to Comparison.Holds, which compares and traces them. The synchronous and asynchronous tests
 * follow the same steps and must be changed together.
 */
namespace OskelShared.Package.Rules;

/// <summary>Compares a variable with a value or with another variable.</summary>
public sealed class VariableComparisonCondition : Condition,
    ITestedIn<SkillContext>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ExpositionObjectiveContext>,
    ITestedIn<ISkillEffectContext>,
    ITestedIn<ICharacterContext>,
    ITestedIn<IGameContext>,
    ITestedIn<IEternalQuestTaskContext>,
    ITestedIn<IEternalGameEventContext>,
    ITestedIn<IEternalGameEventTaskContext>
{
    /// <summary>
    /// Required: a test reads it without a null check.
    /// </summary>
    public VariableDefinition? Variable;
    public ConditionComparison Comparison;
    /// <summary>
    /// Unset, this means AnotherVariable, the first member.
    /// </summary>
    public ValueType To;
    public VariableDefinition? OtherVariable;
    [DynamicContext] public IValue? OtherValue;

    public enum ValueType { AnotherVariable, Value }

    protected internal override bool Test<C>(C context, int decisionId)
    {
        // A skill effect is tested as the owner of its skill, so the variables are read for that
        // owner.
        if (context is ISkillEffectContext effect)
            return Test(effect.SkillCtx.Owner!, decisionId);

        var first = Variable!.ReadFor(context);
        var second = To == ValueType.Value ? OtherValue.ProvideIn(context) : null;
        // Covers two cases: To selects the other variable, or the value provided nothing in a
        // character's context. For example, with To set to Value and a null result, a character's
        // rule compares with OtherVariable if there is one. Elsewhere the second operand stays
        // null, and then LessThan and the other ordering comparisons give false.
        if (second == null && UsesOtherVariable(context))
            second = OtherVariable!.ReadFor(context);
        return Comparison.Holds(first, second, decisionId);
    }

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId)
    {
        // The owner is tested synchronously, even on this path.
        if (context is ISkillEffectContext effect)
            return Test(effect.SkillCtx.Owner!, decisionId);

        var first = await Variable!.ReadForAsync(context);
        // The value is awaited before the fallback is considered, because only a null result can
        // lead to the other variable when To is Value.
        var second = To == ValueType.Value ? await OtherValue.ProvideInAsync(context) : null;
        if (second == null && UsesOtherVariable(context))
            second = await OtherVariable!.ReadForAsync(context);
        return Comparison.Holds(first, second, decisionId);
    }

    /// <summary>Only a character's rules fall back to the other variable when the value provides nothing.</summary>
    private bool UsesOtherVariable(object context) => OtherVariable != null && (To != ValueType.Value || ContextOwners.CharacterOf(context) != null);
}
