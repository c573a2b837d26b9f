using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.GameEvents;

/// <summary>The same request over a realtime connection.</summary>
public class ExecuteGameEventCustomActionCommand : BaseServerCommand
{
    [Required]
    public ExecuteGameEventCustomActionRequest? Request { get; set; }
}
