/*
 * Describes a player's progress on one task of a live event. It takes the same play and account
 * callbacks as its event, and two more that mark its own arrival and removal.
 */
namespace OskelShared.Package.Simulation;

/// <summary>One task of a player's live event, with the task's own variables.</summary>
public interface IEternalGameEventTaskContext : IVariableContext
{
    IEternalGameEventContext? Event { get; }
    string ContextId { get; }
    /// <summary>
    /// May be null, unlike the id below.
    /// </summary>
    GameEventTask? TheGameEventTask { get; }
    string TheGameEventTaskId { get; }
    DateTimeOffset StartTimeUtc { get; }
    int Points { get; }
    /// <summary>
    /// Points can be read but not assigned here, so changes go through this method.
    /// </summary>
    void AddPoints(int points);
    void OnTaskHasBeenAddedToEvent();
    void OnTaskBeingRemovedFromEvent();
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
