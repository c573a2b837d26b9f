namespace OskelShared.Package.Rules;

// The kinds of context that most conditions support together.

/// <summary>The six context kinds of a battle, which are tested synchronously in its frame.</summary>
public interface ITestedInBattle :
    ITestedIn<SkillContext>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ExpositionObjectiveContext>,
    ITestedIn<ISkillEffectContext>,
    ITestedIn<ICharacterContext>,
    ITestedIn<IGameContext>;

/// <summary>The context kinds of the persistent player, quest tasks, live events and their tasks.</summary>
public interface ITestedInPlayersLife :
    ITestedIn<IEternalPlayerContext>,
    ITestedIn<IEternalQuestTaskContext>,
    ITestedIn<IEternalGameEventContext>,
    ITestedIn<IEternalGameEventTaskContext>;

/// <summary>The obstacles of the player's map.</summary>
public interface ITestedOnMap :
    ITestedIn<IMapBarricadeNodeContext>,
    ITestedIn<IMapStrongholdNodeContext>;

/// <summary>All twelve context kinds.</summary>
public interface ITestedEverywhere : ITestedInBattle, ITestedInPlayersLife, ITestedOnMap;
