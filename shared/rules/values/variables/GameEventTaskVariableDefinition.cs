namespace OskelShared.Package.Rules;

/// <summary>A variable of one task of a player's live event.</summary>
public class GameEventTaskVariableDefinition : EternalVariableDefinition
{
    public override IReadOnlyCollection<Type> AllowedStartingValueTypes => PersistableTypesAndEventTasks;

    public override bool IsAllowedInContext(Type contextType) => IsAnyOf(contextType, typeof(IEternalGameEventTaskContext));
}
