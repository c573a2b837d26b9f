/*
 * Describes a player's progress on one quest task, the lowest level of a quest line. It keeps
 * variables of its own and takes the same callbacks as its quest.
 */
namespace OskelShared.Package.Simulation;

/// <summary>One task of a player's quest, with the task's own variables.</summary>
public interface IEternalQuestTaskContext : IVariableContext
{
    IEternalQuestContext? QuestContext { get; }
    string ContextId { get; }
    /// <summary>
    /// May be null, unlike the id below.
    /// </summary>
    QuestTask? TheQuestTask { get; }
    string TheQuestTaskId { get; }
    int Progress { get; set; }
    bool Completed { get; }
    bool RewardClaimed { get; }
    /// <summary>
    /// Takes the new progress value, not an amount to add.
    /// </summary>
    void UpdatePlayerProgress(int newProgress);
    FrameTask OnMissionStarted();
    FrameTask OnMissionCompleted();
    FrameTask OnEnemyDefeated();
    FrameTask OnSkillDealtDamage();
    FrameTask OnSkillHeal();
    FrameTask OnSkillBlockDamage();
    FrameTask OnSkillActivated();
    FrameTask OnGearUpgraded();
    FrameTask OnPlayerLevelUp();
    FrameTask OnGearExpEarned();
    FrameTask OnPlayerExpEarned();
    FrameTask OnPlayerLogin();
    FrameTask OnDistanceTraveled();
}
