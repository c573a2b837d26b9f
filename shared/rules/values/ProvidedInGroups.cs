namespace OskelShared.Package.Rules;

// The kinds of context that most computed values support together.

/// <summary>The six kinds of a battle, which are asked inside its frame.</summary>
public interface IProvidedInBattle<T> :
    IProvidedIn<SkillContext, T>,
    IProvidedIn<ObjectiveContext, T>,
    IProvidedIn<ExpositionObjectiveContext, T>,
    IProvidedIn<ISkillEffectContext, T>,
    IProvidedIn<ICharacterContext, T>,
    IProvidedIn<IGameContext, T>;

/// <inheritdoc cref="IProvidedInBattle{T}"/>
public interface INumberInBattle :
    INumberIn<SkillContext>,
    INumberIn<ObjectiveContext>,
    INumberIn<ExpositionObjectiveContext>,
    INumberIn<ISkillEffectContext>,
    INumberIn<ICharacterContext>,
    INumberIn<IGameContext>;

/// <summary>The six kinds that outlast a battle and may have to wait for the backend.</summary>
public interface IProvidedInPersistence<T> :
    IProvidedIn<IEternalPlayerContext, T>,
    IProvidedIn<IEternalQuestTaskContext, T>,
    IProvidedIn<IEternalGameEventContext, T>,
    IProvidedIn<IEternalGameEventTaskContext, T>,
    IProvidedIn<IMapBarricadeNodeContext, T>,
    IProvidedIn<IMapStrongholdNodeContext, T>;

/// <inheritdoc cref="IProvidedInPersistence{T}"/>
public interface INumberInPersistence :
    INumberIn<IEternalPlayerContext>,
    INumberIn<IEternalQuestTaskContext>,
    INumberIn<IEternalGameEventContext>,
    INumberIn<IEternalGameEventTaskContext>,
    INumberIn<IMapBarricadeNodeContext>,
    INumberIn<IMapStrongholdNodeContext>;

public interface INumberEverywhere : INumberInBattle, INumberInPersistence;

/// <summary>All twelve kinds, for values that can turn out as anything.</summary>
public interface IProvidedEverywhere :
    IProvidedIn<SkillContext>,
    IProvidedIn<ObjectiveContext>,
    IProvidedIn<ExpositionObjectiveContext>,
    IProvidedIn<ISkillEffectContext>,
    IProvidedIn<ICharacterContext>,
    IProvidedIn<IGameContext>,
    IProvidedIn<IEternalPlayerContext>,
    IProvidedIn<IEternalQuestTaskContext>,
    IProvidedIn<IEternalGameEventContext>,
    IProvidedIn<IEternalGameEventTaskContext>,
    IProvidedIn<IMapBarricadeNodeContext>,
    IProvidedIn<IMapStrongholdNodeContext>;
