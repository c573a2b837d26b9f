namespace OskelShared.Package.Simulation;

/// <summary>Finds the way up from any context of a battle.</summary>
public static class ContextNavigation
{
    /// <summary>The skill that a skill or skill effect belongs to.</summary>
    public static SkillContext? FindSkill(object context) => context switch
    {
        SkillContext skill => skill,
        ISkillEffectContext effect => effect.SkillCtx,
        _ => null,
    };

    /// <summary>The character that owns a skill, skill effect or objective; a character is its own.</summary>
    public static ICharacterContext? FindCharacter(object context) => context switch
    {
        ICharacterContext character => character,
        IObjectiveContext objective => objective.Owner,
        _ => FindSkill(context)?.Owner,
    };

    public static IGameContext? FindGame(object context) => context as IGameContext ?? FindCharacter(context)?.GameContext;

    /// <summary>The battle's first character of a kind, in the order in which they were added.</summary>
    public static T? FindFirst<T>(this IGameContext game) where T : class, ICharacterContext
    {
        foreach (var character in game.Characters)
            if (character is T found)
                return found;
        return null;
    }
}
