/*
 * Carries a task entry with its variable overrides as a value for live events and their tasks.
 * Unlike the other content literals it derives from ComputedValue, so it is evaluated like a
 * computed value but simply returns itself.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A task for a live event, with new starting values for some of its variables.</summary>
[ConcreteValueType]
[VantleDropdownPath("Game Data", "Game Event Task w/. Variable Overrides")]
public sealed class GameEventTaskEntryWithVariableOverridesValue : ComputedValue, IConcreteValue,
    IProvidedIn<IEternalGameEventContext, GameEventTaskEntryWithVariableOverridesValue>,
    IProvidedIn<IEternalGameEventTaskContext, GameEventTaskEntryWithVariableOverridesValue>
{
    public GameEventTaskEntryWithVariableOverrides Value;

    /// <summary>
    /// Deserialization starts from a new entry, so Value isn't null when the data leaves it out.
    /// </summary>
    [JsonConstructor]
    public GameEventTaskEntryWithVariableOverridesValue() : this(new()) { }

    public GameEventTaskEntryWithVariableOverridesValue(GameEventTaskEntryWithVariableOverrides value) => Value = value;

    public override string DescribeValue => "";

    /// <summary>
    /// The result is this same instance, not a copy. IsEqualTo keeps its default, so it is false
    /// even against itself.
    /// </summary>
    protected internal override IValue Provide<C>(C context) => this;
}
