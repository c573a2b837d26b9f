/*
 * Gives literals a common base that answers a request in each listed context with the literal
 * itself, so a fixed value fits wherever a computed one is accepted. Subclasses supply
 * DescribeValue and IsEqualTo, and ToString and IsNotEqualTo are derived from those two.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A literal: it provides itself against every context.</summary>
public abstract class ConcreteValue<T> : IConcreteValue,
    IValue<SkillContext, T>,
    IValue<ObjectiveContext, T>,
    IValue<ExpositionObjectiveContext, T>,
    IValue<ISkillEffectContext, T>,
    IValue<ICharacterContext, T>,
    IValue<IGameContext, T>,
    IValue<IEternalPlayerContext, T>,
    IValue<IEternalQuestTaskContext, T>,
    IValue<IEternalGameEventContext, T>,
    IValue<IEternalGameEventTaskContext, T>,
    IValue<IMapBarricadeNodeContext, T>,
    IValue<IMapStrongholdNodeContext, T>
    where T : ConcreteValue<T>
{
    [JsonIgnore]
    public abstract string DescribeValue { get; }

    /// <summary>
    /// Must accept null and unrelated kinds of value, answering false instead of throwing.
    /// </summary>
    public abstract bool IsEqualTo(IValue? other);

    /// <summary>
    /// Plain negation, so null or a value of an unrelated kind counts as not equal.
    /// </summary>
    public bool IsNotEqualTo(IValue? other) => !IsEqualTo(other);

    public override string ToString() => DescribeValue;

    /// <summary>
    /// Hands out this same instance, not a copy, so a caller that writes to its fields changes the
    /// literal for later readers too. A further context takes an entry in the interface list and a
    /// method here.
    /// </summary>
    IValue IValue<SkillContext>.ProvideValue(SkillContext ctx) => this;
    IValue IValue<ObjectiveContext>.ProvideValue(ObjectiveContext ctx) => this;
    IValue IValue<ExpositionObjectiveContext>.ProvideValue(ExpositionObjectiveContext ctx) => this;
    IValue IValue<ISkillEffectContext>.ProvideValue(ISkillEffectContext ctx) => this;
    IValue IValue<ICharacterContext>.ProvideValue(ICharacterContext ctx) => this;
    IValue IValue<IGameContext>.ProvideValue(IGameContext ctx) => this;
    IValue IValue<IEternalPlayerContext>.ProvideValue(IEternalPlayerContext ctx) => this;
    IValue IValue<IEternalQuestTaskContext>.ProvideValue(IEternalQuestTaskContext ctx) => this;
    IValue IValue<IEternalGameEventContext>.ProvideValue(IEternalGameEventContext ctx) => this;
    IValue IValue<IEternalGameEventTaskContext>.ProvideValue(IEternalGameEventTaskContext ctx) => this;
    IValue IValue<IMapBarricadeNodeContext>.ProvideValue(IMapBarricadeNodeContext ctx) => this;
    IValue IValue<IMapStrongholdNodeContext>.ProvideValue(IMapStrongholdNodeContext ctx) => this;
}
