namespace OskelShared.Package.Model.GameEvents;

/// <summary>The values of the container are the action's parameters.</summary>
public class ExecuteGameEventCustomActionRequest : SerializableValueContainer
{
    public string? GameEventId { get; set; }
    public string? CustomActionId { get; set; }
}
