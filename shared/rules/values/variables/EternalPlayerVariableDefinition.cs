namespace OskelShared.Package.Rules;

/// <summary>A variable of the persistent player, for the rules of quests and live events.</summary>
public class EternalPlayerVariableDefinition : EternalVariableDefinition
{
    public override bool IsAllowedInContext(Type contextType) =>
        IsAnyOf(contextType, typeof(IEternalQuestTaskContext), typeof(IEternalGameEventContext), typeof(IEternalGameEventTaskContext));
}
