/*
 * Describes a player's state in one quest, whose tasks can be read by stage: incomplete,
 * completed, or completed and rewarded. Its callbacks match those of the quest line above it and
 * the tasks below it.
 */
namespace OskelShared.Package.Simulation;

/// <summary>One quest of a player's quest line.</summary>
public interface IEternalQuestContext
{
    IEternalQuestLineContext? QuestLineContext { get; }
    string ContextId { get; }
    /// <summary>
    /// May be null, unlike the id below.
    /// </summary>
    Quest? TheQuest { get; }
    string TheQuestId { get; }
    List<IEternalQuestTaskContext> AllTasks { get; }
    List<IEternalQuestTaskContext> IncompleteTasks { get; }
    List<IEternalQuestTaskContext> CompletedTasks { get; }
    List<IEternalQuestTaskContext> CompletedAndRewardedTasks { get; }
    bool Completed { get; }
    /// <summary>
    /// Separate from Completed, since finishing a quest and collecting its reward are two steps.
    /// </summary>
    bool RewardClaimed { get; }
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
