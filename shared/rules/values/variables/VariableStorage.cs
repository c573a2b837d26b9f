namespace OskelShared.Package.Rules;

/// <summary>Reads and writes persistent variables in a container.</summary>
public static class VariableStorage
{
    /// <summary>The stored value, else the variable's starting value.</summary>
    public static IValue Read(this SerializableValueContainer values, VariableDefinition variable) =>
        values.GetOrDefaultValue(variable.Id, variable.StartingValue ?? NullValue.Instance);

    /// <summary>Stores a value; null clears the variable.</summary>
    public static void Store(this SerializableValueContainer values, VariableDefinition variable, IValue? value)
    {
        if (value is null)
            values.EraseValue(variable.Id);
        else
            values.WriteValue(variable.Id, value);
    }

    /// <summary>Sets the variable of each pair that names one.</summary>
    public static void SetNamed(this IVariableContext context, List<VariableValuePair>? pairs)
    {
        foreach (var pair in pairs ?? [])
            if (pair.Variable is not null)
                context.SetValue(pair.Variable, pair.Value);
    }
}
