/*
 * Describes a player's part in one live event: its times, score and tasks. The callbacks report
 * what happened in play or to the account. IEternalGameEventTaskContext declares the same ones
 * apart from the event's start, so an event can pass them on to its tasks.
 */
namespace OskelShared.Package.Simulation;

/// <summary>One live event of a player, with the event's own variables.</summary>
public interface IEternalGameEventContext : IVariableContext
{
    IEternalPlayerContext? Owner { get; }
    string ContextId { get; }
    /// <summary>
    /// May be null while the id below is not, so use the id to identify the event.
    /// </summary>
    GameEvent? TheGameEvent { get; }
    string TheGameEventId { get; }
    DateTimeOffset StartTimeUtc { get; }
    DateTimeOffset EndTimeUtc { get; }

    /// <summary>The deadline for claiming rewards.</summary>
    DateTimeOffset DisappearTimeUtc { get; }

    IEnumerable<IEternalGameEventTaskContext> Tasks { get; }
    int Score { get; }
    /// <summary>
    /// Score has no setter in this interface; points go in through this method.
    /// </summary>
    void AddScore(int score);
    IEternalGameEventTaskContext? GetTask(string taskContextId);
    /// <summary>
    /// Null overrides are allowed, and the result may be null, so check it before using the task.
    /// </summary>
    FrameTask<IEternalGameEventTaskContext?> AddTask(GameEventTask task, List<VariableValuePair>? overrideInitialVariables);
    FrameTask RemoveTask(IEternalGameEventTaskContext? gameEventTaskCtx);
    FrameTask OnEventStartedForPlayer();
    FrameTask OnMissionStarted();
    FrameTask OnMissionCompleted();
    FrameTask OnEnemyDefeated();
    FrameTask OnSkillDealtDamage();
    FrameTask OnSkillHeal();
    FrameTask OnSkillBlockDamage();
    FrameTask OnSkillActivated();
    FrameTask OnPlayerLevelUp();
    FrameTask OnPlayerExpEarned();
    FrameTask OnGearUpgraded();
    FrameTask OnGearExpEarned();
    FrameTask OnPlayerLogin();
    FrameTask OnPlayerStepsCounted();
    FrameTask OnDistanceTraveled();
}
