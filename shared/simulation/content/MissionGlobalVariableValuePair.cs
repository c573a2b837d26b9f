/*
 * Pairs a global variable with its starting value; without a variable, any IValue type is allowed.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class MissionGlobalVariableValuePair
{
    public GlobalVariableDefinition? Variable;

    [GameContext, ValueType(nameof(AllowedValueType))]
    public IValue? InitialValue;

    [JsonIgnore]
    public Type AllowedValueType => Variable?.VariableBaseType ?? typeof(IValue);
}
