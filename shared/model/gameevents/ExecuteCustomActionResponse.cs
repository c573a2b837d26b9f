namespace OskelShared.Package.Model.GameEvents;

public abstract class ExecuteCustomActionResponse : BaseJsonObject
{
    private SerializableValueContainer? playerVariableValues;

    [Obsolete("Use PlayerVariableValues instead")]
    public Dictionary<string, object?>? PlayerVariables { get; set; }

    /// <summary>Falls back to the obsolete map, which is all that an older response fills.</summary>
    public SerializableValueContainer PlayerVariableValues
    {
#pragma warning disable CS0618
        get => playerVariableValues ??= SerializableValueContainer.FromDetailMap(PlayerVariables);
#pragma warning restore CS0618
        set => playerVariableValues = value;
    }
}
