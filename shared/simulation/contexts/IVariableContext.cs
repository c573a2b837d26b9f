namespace OskelShared.Package.Simulation;

/// <summary>Holds rules-engine variables.</summary>
public interface IVariableContext
{
    /// <summary>The stored value, or the variable's starting value when none is stored.</summary>
    IValue? GetValue(VariableDefinition variableDefinition);

    /// <summary>Stores a value; null clears the variable, which then reads its starting value again.</summary>
    void SetValue(VariableDefinition variableDefinition, IValue? value);

    void SetValues(List<VariableValuePair>? variableValues);
}
