/*
 * Describes a player's state in one quest line and leads from the player down to the quests. Its
 * callbacks match those of IEternalQuestContext, so an event can be handed down unchanged.
 */
namespace OskelShared.Package.Simulation;

/// <summary>One quest line of a player.</summary>
public interface IEternalQuestLineContext
{
    IEternalPlayerContext? Owner { get; }
    string ContextId { get; }
    QuestLine? TheQuestLine { get; }
    string TheQuestLineId { get; }
    List<IEternalQuestContext> AllQuests { get; }
    List<IEternalQuestContext> IncompleteQuests { get; }
    List<IEternalQuestContext> CompletedQuests { get; }
    /// <summary>
    /// Can be null, so check it before going on to its tasks.
    /// </summary>
    IEternalQuestContext? CurrentQuest { get; }
    /// <summary>
    /// Unlike the quest lists, this flag can be written by callers.
    /// </summary>
    bool HasUnreadContent { get; set; }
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
