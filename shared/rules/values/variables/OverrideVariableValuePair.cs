using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>One line of an override list: an inherited variable, or one added by hand, and its new value.</summary>
public class OverrideVariableValuePair<T> where T : VariableDefinition
{
    [JsonIgnore] public T? ReadOnlyVariable;
    [JsonIgnore] public T? NewVariable;

    /// <summary>The inherited starting value; null when the variable isn't inherited.</summary>
    [JsonIgnore] public IValue? InitialValue;

    /// <summary>Null keeps the inherited value.</summary>
    [GameContext, ValueType(nameof(AllowedValueType))]
    public IValue? Value;

    [JsonIgnore] public bool IsVariableReadOnly => ReadOnlyVariable != null;
    [JsonProperty("Variable")] public T? CurrentVariable => ReadOnlyVariable ?? NewVariable;
    [JsonIgnore] public Type AllowedValueType => CurrentVariable?.VariableBaseType ?? typeof(IValue);
    [JsonIgnore] public bool IsOverridingInheritedValue => InitialValue != null && Value != null;
    [JsonIgnore] public bool IsNotOverridingAnInheritedValue => InitialValue != null && Value == null;
    [JsonIgnore] public bool CanSpecifyNewValueForVariable => InitialValue == null || Value != null;

    public void Revert() => Value = null;
}
