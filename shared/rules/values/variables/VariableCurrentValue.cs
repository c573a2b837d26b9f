/*
 * Gets a variable's value in two steps: it settles on a definition, held directly or through an
 * asset reference, then passes the evaluating context to ReadFor or ReadForAsync, which find the
 * owner from the definition's type. The synchronous path can read a player's variable before its
 * load has finished, while the asynchronous one waits. When there is no owner, the result is null.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A variable's current value, read from the context that owns it.</summary>
[VantleDropdownPath("Variables")]
public sealed class VariableCurrentValue : ComputedValue,
    IProvidedIn<SkillContext>,
    IProvidedIn<ObjectiveContext>,
    IProvidedIn<ExpositionObjectiveContext>,
    IProvidedIn<ISkillEffectContext>,
    IProvidedIn<ICharacterContext>,
    IProvidedIn<IGameContext>,
    IProvidedIn<IEternalPlayerContext>,
    IProvidedIn<IEternalQuestTaskContext>,
    IProvidedIn<IEternalGameEventContext>,
    IProvidedIn<IEternalGameEventTaskContext>
{
    /// <summary>Whether the variable is reached through <see cref="VariableReference"/> instead of <see cref="Variable"/>.</summary>
    [JsonIgnore] public bool UseVariableAssetReference;

    [JsonIgnore] public VariableDefinition? Variable;

    [SharedRequireAddress, JsonIgnore]
    public VariableDefinitionAssetReference? VariableReference;

    public VariableCurrentValue() { }

    [JsonConstructor]
    public VariableCurrentValue(VariableDefinition? variable) => Variable = variable;

    /// <summary>
    /// Written to JSON in place of the two ignored fields; on reading, the constructor puts the
    /// definition into Variable, whichever source it came from.
    /// </summary>
    [JsonProperty("Variable")]
    public VariableDefinition? TheVariable => UseVariableAssetReference ? VariableReference?.Cached : Variable;

    public override string DescribeValue => TheVariable is { } variable ? $"Variable(\"{variable.Name}\")" : "Variable(<Undefined>)";

    protected internal override IValue? Provide<C>(C context) => VariableFor<C>().ReadFor(context);

    protected internal override ValueTask<IValue?> ProvideAsync<C>(C context) => VariableFor<C>().ReadForAsync(context);

    /// <summary>
    /// Throws instead of returning null, because a null result already stands for a missing owner.
    /// </summary>
    private VariableDefinition VariableFor<C>() =>
        TheVariable ?? throw new InvalidOperationException(
            $"A {nameof(VariableCurrentValue)} of the rules for {typeof(C).Name} names no variable, or one that isn't loaded.");
}
