using Newtonsoft.Json;

namespace OskelShared.Package.Model.GameEvents;

/// <summary>What a player's event and its tasks have in common.</summary>
public abstract class GameEventCommonDetails<T> : IVariableContext where T : GameData
{
    private Dictionary<string, object?>? variableValues;
    private SerializableValueContainer? variablesData;

    /// <summary>The player's instance.</summary>
    public string ContextId { get; set; } = "";
    public string ContentId { get; set; } = "";
    public string? Name { get; set; }
    public DateTimeOffset StartTimeUtc { get; set; }

    [Obsolete("Use VariablesData instead from now on.")]
    public Dictionary<string, object?> VariableValues { get => variableValues ??= []; set => variableValues = value; }
    public SerializableValueContainer VariablesData { get => variablesData ??= new SerializableValueContainer(); set => variablesData = value; }

    [JsonIgnore]
    public T? Content => SharedGameDataControllerProvider.Instance.Get<T>(ContentId);

    public virtual IValue? GetValue(VariableDefinition variableDefinition) =>
        VariablesData.GetOrDefaultValue(variableDefinition.Id, variableDefinition.StartingValue ?? NullValue.Instance);

    public virtual void SetValue(VariableDefinition variableDefinition, IValue? value)
    {
        if (value is null) VariablesData.EraseValue(variableDefinition.Id);
        else VariablesData.WriteValue(variableDefinition.Id, value);
    }

    public virtual void SetValues(List<VariableValuePair>? variableValues)
    {
        foreach (var pair in variableValues ?? [])
            if (pair.Variable is not null) SetValue(pair.Variable, pair.Value);
    }
}
