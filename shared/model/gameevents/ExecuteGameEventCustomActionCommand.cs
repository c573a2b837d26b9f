namespace OskelShared.Package.Model.GameEvents;

/// <summary><see cref="ExecuteGameEventCustomActionRequest"/> as a command over a realtime connection.</summary>
public class ExecuteGameEventCustomActionCommand : BaseServerCommand
{
    [ValidateObject(AllowNullObject = false)]
    public ExecuteGameEventCustomActionRequest? Request { get; set; }
}
