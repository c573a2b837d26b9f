/*
 * Pairs a task variable with its starting value, whose type follows from the variable.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventTaskVariableValuePair
{
    public GameEventTaskVariableDefinition? Variable;

    [ValueType(nameof(InitialValueType))]
    public IValue? InitialValue;

    /// <summary>
    /// Without a variable, any IValue will do.
    /// </summary>
    [JsonIgnore] public Type InitialValueType => Variable?.VariableBaseType ?? typeof(IValue);
}
