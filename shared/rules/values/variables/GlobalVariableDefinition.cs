namespace OskelShared.Package.Rules;

/// <summary>A variable that a battle has once, for everybody in it.</summary>
public class GlobalVariableDefinition : VariableDefinition
{
    public override bool IsGlobal => true;

    public override bool IsAllowedInContext(Type contextType) =>
        typeof(IGameContext).IsAssignableFrom(contextType) || base.IsAllowedInContext(contextType);
}
