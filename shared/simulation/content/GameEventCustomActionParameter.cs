/*
 * Limits the parameters of an event's action to the value types that event variables may start
 * with.
 */
namespace OskelShared.Package.Simulation;

public class GameEventCustomActionParameter : CustomActionParameter
{
    protected override IReadOnlyCollection<Type> AllowedParameterTypes => GameEventVariableDefinition.EventStartingValueTypes;
}
