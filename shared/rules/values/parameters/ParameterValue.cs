using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Reads one of the <see cref="EventParameters"/>; <see cref="NullValue"/> outside its event.</summary>
[EventParameter]
public abstract class ParameterValue<T> : ComputedValue,
    IProvidedIn<SkillContext, T>,
    IProvidedIn<ObjectiveContext, T>,
    IProvidedIn<ExpositionObjectiveContext, T>,
    IProvidedIn<ICharacterContext, T>,
    IProvidedIn<IGameContext, T>,
    IProvidedIn<IEternalPlayerContext, T>,
    IProvidedIn<IEternalQuestTaskContext, T>,
    IProvidedIn<IEternalGameEventContext, T>,
    IProvidedIn<IEternalGameEventTaskContext, T>,
    IProvidedIn<IMapBarricadeNodeContext, T>,
    IProvidedIn<IMapStrongholdNodeContext, T>
    where T : class, IValue
{
    public override string DescribeValue => $"Parameter(\"{ParameterName}\")";

    [JsonIgnore]
    public abstract string ParameterName { get; }

    /// <summary>Whether the other value stands for the same parameter, whatever the parameter holds.</summary>
    public bool IsEqualTo(IValue? other) => other?.GetType() == GetType();

    public bool IsNotEqualTo(IValue? other) => !IsEqualTo(other);

    protected abstract T? ProvideParameterValue();

    protected internal override IValue Provide<C>(C context) => ProvideParameterValue() ?? (IValue)NullValue.Instance;
}
