namespace OskelShared.Package.Rules;

/// <summary>A variable of a player's quest task.</summary>
public class EternalQuestTaskVariableDefinition : EternalVariableDefinition
{
    public override bool IsAllowedInContext(Type contextType) => IsAnyOf(contextType, typeof(IEternalQuestTaskContext));
}
