namespace OskelShared.Package.Rules;

/// <summary>Compares two values.</summary>
public sealed class ValueComparisonCondition : Condition, ITestedEverywhere
{
    [DynamicContext, ValueType(nameof(FirstValueBaseTypes))] public IValue? FirstValue = NullValue.Instance;
    public ConditionComparison Comparison;
    [DynamicContext, ValueType(nameof(SecondValueBaseTypes))] public IValue? SecondValue = NullValue.Instance;

    /// <summary>What a content editor offers as the first value.</summary>
    public IReadOnlyCollection<Type> FirstValueBaseTypes => GameDataTypes.GetAllConcreteValueTypes(includeAbstract: false);

    /// <summary>What it offers as the second: the kinds that the first value can turn out as.</summary>
    public IReadOnlyCollection<Type> SecondValueBaseTypes =>
        FirstValue is null or NullValue ? [] : GameDataTypes.GetTypesProvidedByValueType(FirstValue.GetType());

    protected internal override bool Test<C>(C context, int decisionId) => context is ISkillEffectContext effect
        ? Test(effect.SkillCtx, decisionId)
        : Comparison.Holds(FirstValue.ProvideIn(context), SecondValue.ProvideIn(context), decisionId);

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) => context is ISkillEffectContext effect
        ? Test(effect.SkillCtx, decisionId)
        : Comparison.Holds(await FirstValue.ProvideInAsync(context), await SecondValue.ProvideInAsync(context), decisionId);
}
