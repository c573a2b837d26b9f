namespace OskelShared.Package.Simulation;

public class GameEventCustomActionParameter : CustomActionParameter
{
    protected override ISet<Type> AllowedParameterTypes => GameEventVariableDefinition.EventStartingValueTypes;
}
