using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// New starting values for variables that a piece of content inherits from another: one line for each inherited
/// variable, kept in step with the source, and lines added by hand.
/// </summary>
public abstract class OverrideVariableValuePairs<T1, T2, T3>
    where T1 : VariableDefinition
    where T3 : OverrideVariableValuePair<T1>, new()
{
    [Authored] private T2? originalVars;
    [JsonIgnore] public List<T3> InheritedEntries = [];
    [JsonIgnore] public List<T3> NewEntries = [];

    /// <summary>The source's variables as pairs; null without a source.</summary>
    [JsonIgnore]
    protected abstract List<VariableValuePair>? OriginalVariableValuePairs { get; }

    [JsonIgnore]
    public T2? OriginalVars
    {
        get => originalVars;
        set
        {
            originalVars = value;
            UpdateInheritedEntriesForOriginalVars();
        }
    }

    [JsonIgnore]
    public List<T3> AllEntries
    {
        get => [.. InheritedEntries, .. NewEntries];
        set
        {
            InheritedEntries = [.. value.Where(entry => entry.IsVariableReadOnly)];
            NewEntries = [.. value.Where(entry => !entry.IsVariableReadOnly)];
        }
    }

    /// <summary>The overrides that take effect.</summary>
    public List<T3> Variables => [.. AllEntries.Where(entry => entry.Value != null)];

    /// <summary>Syncs the inherited lines with the source, keeping the author's values.</summary>
    public void UpdateInheritedEntriesForOriginalVars()
    {
        var updated = new List<T3>();
        foreach (var pair in OriginalVariableValuePairs ?? [])
        {
            var entry = InheritedEntries.FirstOrDefault(inherited => inherited.ReadOnlyVariable == pair.Variable)
                ?? NewEntries.FirstOrDefault(added => added.NewVariable == pair.Variable)
                ?? new T3 { ReadOnlyVariable = (T1?)pair.Variable };

            entry.InitialValue = pair.Value;
            if (entry.IsVariableReadOnly && entry.InitialValue != null)
                updated.Add(entry);
        }

        InheritedEntries = updated;
    }

    public void AddNewEntry() => NewEntries.Add(new T3());

    /// <summary>Removes the author's override: an inherited line stays and gets its inherited value again.</summary>
    public void RemoveEntry(T3 entry)
    {
        if (entry.IsVariableReadOnly)
        {
            entry.Revert();
            return;
        }

        NewEntries.Remove(entry);
        if (entry.InitialValue != null)
            UpdateInheritedEntriesForOriginalVars();
    }
}
