namespace OskelShared.Package.Rules;

// The kinds of context that most computed values support together.

/// <summary>The six context kinds of a battle, which are evaluated synchronously in its frame.</summary>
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

/// <summary>The six persistent context kinds, which may have to wait for the backend.</summary>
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

/// <summary>All twelve context kinds, for values of any result type.</summary>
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
