using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// Declares a variable: where it lives, which rules may use it, and by its starting value what it holds.
/// A plain one lives on each character of a battle.
/// </summary>
public class VariableDefinition : GameData, IAuthoredCheck
{
    private static readonly Type[] disallowedContextTypes =
    [
        typeof(IGameContext),
        typeof(IEternalPlayerContext),
        typeof(IEternalQuestTaskContext),
        typeof(IEternalGameEventContext),
        typeof(IEternalGameEventTaskContext),
    ];

    /// <summary>What the variable holds before anything sets it.</summary>
    public IValue? StartingValue;

    /// <summary>Whether the variable lives once on the battle, also when a character's rules use it.</summary>
    [JsonIgnore]
    public virtual bool IsGlobal => false;

    [JsonIgnore]
    public virtual IReadOnlyCollection<Type> AllowedStartingValueTypes => GameDataTypes.GetAllConcreteValueTypes(includeAbstract: true);

    /// <summary>The kind of value the variable holds; all numbers share one kind.</summary>
    [JsonIgnore]
    public Type VariableBaseType => StartingValue switch
    {
        null => typeof(NullValue),
        INumericValue => typeof(INumericValue),
        _ => StartingValue.GetType(),
    };

    public virtual bool IsAllowedInContext(Type contextType) => !disallowedContextTypes.Any(disallowed => disallowed.IsAssignableFrom(contextType));

    public bool IsAllowedInContext(Type contextType, out string? errorMessage, out MessageKind messageType)
    {
        var allowed = IsAllowedInContext(contextType);
        errorMessage = allowed ? null : "This variable cannot be used in this context.";
        messageType = allowed ? MessageKind.None : MessageKind.Error;
        return allowed;
    }

    public bool IsAllowedVariableType(out string? errorMessage, out MessageKind messageType)
    {
        var allowed = StartingValue == null || AllowedStartingValueTypes.Contains(StartingValue.GetType());
        errorMessage = allowed
            ? null
            : "StartingValue must be one of the following types:" + string.Concat(AllowedStartingValueTypes.Select(type => $"\n\t\u2022 {type.Name}"));
        messageType = allowed ? MessageKind.None : MessageKind.Error;
        return allowed;
    }

    public IEnumerable<string> Check() => IsAllowedVariableType(out var problem, out _) ? [] : [problem!];

    /// <summary>Whether a variable of the other's kind of value fits into this one.</summary>
    public bool IsAssignableFrom(VariableDefinition? other) => other != null && VariableBaseType.IsAssignableFrom(other.VariableBaseType);
}
