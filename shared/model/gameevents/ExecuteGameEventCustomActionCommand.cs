namespace OskelShared.Package.Model.GameEvents;

/// <summary>The same request over a realtime connection.</summary>
public class ExecuteGameEventCustomActionCommand : BaseServerCommand
{
    [ValidateObject(AllowNullObject = false)]
    public ExecuteGameEventCustomActionRequest? Request { get; set; }
}
