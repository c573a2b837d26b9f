/*
 * Pairs an event variable with its starting value, typed by the variable.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventVariableValuePair
{
    public GameEventVariableDefinition? Variable;

    [JsonIgnore, ValueType(nameof(InitialValueType))]
    public IValue? InitialValue;

    /// <summary>
    /// The cast throws on a value that doesn't fit an event context; null stays null.
    /// </summary>
    [JsonIgnore] public IValue<IEternalGameEventContext>? InitialVarValue => (IValue<IEternalGameEventContext>?)InitialValue;
    [JsonIgnore] public Type InitialValueType => Variable?.VariableBaseType ?? typeof(IValue);
}
