/*
 * Ties a value to a variable, whose kind of value limits what may be entered.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A variable with the value it gets at the start.</summary>
public class VariableValuePair : BaseJsonObject
{
    public VariableDefinition? Variable;

    [ValueType(nameof(AllowedValueType))]
    public IValue? Value;

    public VariableValuePair() { }

    public VariableValuePair(VariableDefinition? variable, IValue? value)
    {
        Variable = variable;
        Value = value;
    }

    /// <summary>
    /// A numeric starting value gives INumericValue, none gives NullValue; without a variable,
    /// IValue admits every kind.
    /// </summary>
    [JsonIgnore]
    public Type AllowedValueType => Variable?.VariableBaseType ?? typeof(IValue);
}
