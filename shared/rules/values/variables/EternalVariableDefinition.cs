namespace OskelShared.Package.Rules;

/// <summary>A variable that outlasts a run, so it holds only what can be stored.</summary>
public abstract class EternalVariableDefinition : VariableDefinition
{
    private static readonly IReadOnlyCollection<Type> persistableTypes =
        [.. SerializableValueContainerTranslatorExtensions.EternalTranslatableValueTypes];

    public override IReadOnlyCollection<Type> AllowedStartingValueTypes => persistableTypes;

    /// <summary>What can be stored, and a live event's own tasks.</summary>
    protected static IReadOnlyCollection<Type> PersistableTypesAndEventTasks { get; } = [.. persistableTypes, typeof(GameEventTaskContextValue)];

    protected static bool IsAnyOf(Type contextType, params ReadOnlySpan<Type> kinds)
    {
        foreach (var kind in kinds)
            if (kind.IsAssignableFrom(contextType))
                return true;
        return false;
    }
}
