/*
 * Adds the updated game events to a custom action's variable values.
 */
namespace OskelShared.Package.Model.GameEvents;

public class ExecuteGameEventCustomActionResponse : ExecuteCustomActionResponse
{
    public List<GameEventDetail>? UpdatedGameEvents { get; set; }
}
