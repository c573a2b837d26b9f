namespace OskelShared.Package.Simulation;

/// <summary>The variables of one context that differ from their starting values.</summary>
internal sealed class VariableStore
{
    private readonly Dictionary<VariableDefinition, IValue> values = [];

    public IValue? this[VariableDefinition variable]
    {
        get => values.TryGetValue(variable, out var value) ? value : variable.StartingValue;
        set
        {
            if (value is null)
                values.Remove(variable);
            else
                values[variable] = value;
        }
    }
}
