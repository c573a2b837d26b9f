namespace OskelShared.Package.Rules;

/// <summary>The six kinds of a battle, which are asked inside its frame.</summary>
public interface IProvidedInBattle :
    IProvidedIn<SkillContext>,
    IProvidedIn<ObjectiveContext>,
    IProvidedIn<ExpositionObjectiveContext>,
    IProvidedIn<ISkillEffectContext>,
    IProvidedIn<ICharacterContext>,
    IProvidedIn<IGameContext>;

public interface INumberInBattle :
    INumberIn<SkillContext>,
    INumberIn<ObjectiveContext>,
    INumberIn<ExpositionObjectiveContext>,
    INumberIn<ISkillEffectContext>,
    INumberIn<ICharacterContext>,
    INumberIn<IGameContext>;
