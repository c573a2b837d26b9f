namespace OskelShared.Package.Rules;

/// <summary>Finds the character, battle, persistent player or event that a context belongs to.</summary>
public static class ContextOwners
{
    /// <summary>The skill of an effect, or the skill itself.</summary>
    public static SkillContext? SkillOf(object? context) => context as SkillContext ?? (context as ISkillEffectContext)?.SkillCtx;

    /// <summary>The character of a skill, an effect, an objective, or the character itself.</summary>
    public static ICharacterContext? CharacterOf(object? context) => context switch
    {
        ICharacterContext character => character,
        SkillContext skill => skill.Owner,
        ISkillEffectContext effect => effect.SkillCtx?.Owner,
        ObjectiveContext objective => objective.Owner,
        ExpositionObjectiveContext objective => objective.Owner,
        _ => null,
    };

    /// <summary>The character's team; for a team, the team itself.</summary>
    public static ITeamContext? TeamOf(object? context)
    {
        var character = CharacterOf(context);
        while (character is not (null or ITeamContext))
            character = character.Owner;
        return (ITeamContext?)character;
    }

    /// <summary>The battle that a context belongs to; null once its character has left.</summary>
    public static IGameContext? GameOf(object? context) => context as IGameContext ?? CharacterOf(context)?.GameContext;

    /// <summary>The live event that is the context, or that the context is a task of.</summary>
    public static IEternalGameEventContext? EventOf(object? context) =>
        context as IEternalGameEventContext ?? (context as IEternalGameEventTaskContext)?.Event;

    /// <summary>The persistent player whose quest, live event or map a context belongs to, or the one behind a battle's character.</summary>
    public static IEternalPlayerContext? PlayerOf(object? context) => context switch
    {
        IEternalPlayerContext player => player,
        IEternalQuestTaskContext task => task.QuestContext?.QuestLineContext?.Owner,
        IEternalGameEventContext gameEvent => gameEvent.Owner,
        IEternalGameEventTaskContext task => task.Event?.Owner,
        IMapElementContext element => element.MapContext?.Player?.Owner,
        _ => (CharacterOf(context) as IPlayerContext)?.EternalPlayerContext,
    };
}
