namespace OskelShared.Package.Rules;

/// <summary>A variable of a player's live event, which the event's tasks use as well.</summary>
public class GameEventVariableDefinition : EternalVariableDefinition
{
    public static IReadOnlyCollection<Type> EventStartingValueTypes => PersistableTypesAndEventTasks;

    public override IReadOnlyCollection<Type> AllowedStartingValueTypes => EventStartingValueTypes;

    public override bool IsAllowedInContext(Type contextType) =>
        IsAnyOf(contextType, typeof(IEternalGameEventContext), typeof(IEternalGameEventTaskContext));
}
