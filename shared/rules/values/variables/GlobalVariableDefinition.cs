namespace OskelShared.Package.Rules;

/// <summary>A variable shared by the whole battle.</summary>
public class GlobalVariableDefinition : VariableDefinition
{
    public override bool IsGlobal => true;

    public override bool IsAllowedInContext(Type contextType) =>
        typeof(IGameContext).IsAssignableFrom(contextType) || base.IsAllowedInContext(contextType);
}
