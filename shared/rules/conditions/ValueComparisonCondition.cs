namespace OskelShared.Package.Rules;

/// <summary>Compares two values.</summary>
public sealed class ValueComparisonCondition : Condition, ITestedEverywhere
{
    [DynamicContext, ValueType(nameof(FirstValueBaseTypes))] public IValue? FirstValue = NullValue.Instance;
    public ConditionComparison Comparison;
    [DynamicContext, ValueType(nameof(SecondValueBaseTypes))] public IValue? SecondValue = NullValue.Instance;

    /// <summary>The types that a content editor offers for the first value.</summary>
    public IReadOnlyCollection<Type> FirstValueBaseTypes => GameDataTypes.GetAllConcreteValueTypes(includeAbstract: false);

    /// <summary>The types offered for the second value: those that the first can provide.</summary>
    public IReadOnlyCollection<Type> SecondValueBaseTypes =>
        FirstValue is null or NullValue ? [] : GameDataTypes.GetTypesProvidedByValueType(FirstValue.GetType());

    protected internal override bool Test<C>(C context, int decisionId) => context is ISkillEffectContext effect
        ? Test(effect.SkillCtx, decisionId)
        : Comparison.Holds(FirstValue.ProvideIn(context), SecondValue.ProvideIn(context), decisionId);

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) => context is ISkillEffectContext effect
        ? Test(effect.SkillCtx, decisionId)
        : Comparison.Holds(await FirstValue.ProvideInAsync(context), await SecondValue.ProvideInAsync(context), decisionId);
}
