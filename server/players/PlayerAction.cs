/*
 * Maps each kind of player action to the trigger that a live event, an event task or a quest task
 * defines for it. An action is a set of three selector functions, one per kind of content, and the
 * static instances are the known actions, which ActionListener passes to React. Code that handles
 * an action calls OfEvent, OfEventTask or OfQuestTask and need not know which action it has. A new
 * action needs its three selectors here.
 */
namespace Trailvex.Server;

/// <summary>Something that a player does, with the reactions of live events, their tasks and quest tasks to it.</summary>
public sealed class PlayerAction(
    Func<GameEvent, ITrigger<IEternalGameEventContext>?> ofEvent,
    Func<GameEventTask, ITrigger<IEternalGameEventTaskContext>?> ofEventTask,
    Func<QuestTask, ITrigger<IEternalQuestTaskContext>?> ofQuestTask)
{
    /// <summary>
    /// For example, MissionStarted.OfQuestTask(task) returns the task's StartedMissionTrigger, or
    /// null if the task defines none.
    /// </summary>
    public static readonly PlayerAction MissionStarted = new(e => e.StartedMissionTrigger, t => t.StartedMissionTrigger, t => t.StartedMissionTrigger);
    public static readonly PlayerAction MissionCompleted = new(e => e.CompletedMissionTrigger, t => t.CompletedMissionTrigger, t => t.CompletedMissionTrigger);
    public static readonly PlayerAction EnemyDefeated = new(e => e.DefeatedEnemyTrigger, t => t.DefeatedEnemyTrigger, t => t.DefeatedEnemyTrigger);
    public static readonly PlayerAction DamageDealt = new(e => e.SkillDealtDamageTrigger, t => t.SkillDealtDamageTrigger, t => t.SkillDealtDamageTrigger);
    public static readonly PlayerAction Healed = new(e => e.SkillHealTrigger, t => t.SkillHealTrigger, t => t.SkillHealTrigger);
    public static readonly PlayerAction DamageBlocked = new(e => e.SkillBlockDamageTrigger, t => t.SkillBlockDamageTrigger, t => t.SkillBlockDamageTrigger);
    public static readonly PlayerAction SkillActivated = new(e => e.SkillActivatedTrigger, t => t.SkillActivatedTrigger, t => t.SkillActivatedTrigger);
    /// <summary>
    /// The names differ here: this action reads the PlayerLevelUpgradedTrigger of the content.
    /// </summary>
    public static readonly PlayerAction LevelReached =
        new(e => e.PlayerLevelUpgradedTrigger, t => t.PlayerLevelUpgradedTrigger, t => t.PlayerLevelUpgradedTrigger);
    public static readonly PlayerAction ExpEarned = new(e => e.PlayerExpEarnedTrigger, t => t.PlayerExpEarnedTrigger, t => t.PlayerExpEarnedTrigger);
    public static readonly PlayerAction GearUpgraded = new(e => e.GearUpgradedTrigger, t => t.GearUpgradedTrigger, t => t.GearUpgradedTrigger);
    public static readonly PlayerAction GearExpEarned = new(e => e.GearExpEarnedTrigger, t => t.GearExpEarnedTrigger, t => t.GearExpEarnedTrigger);
    public static readonly PlayerAction LoggedIn = new(e => e.PlayerLoginTrigger, t => t.PlayerLoginTrigger, t => t.PlayerLoginTrigger);
    /// <summary>
    /// Quest tasks have no reaction to counted steps, so the third selector returns null for each
    /// of them.
    /// </summary>
    public static readonly PlayerAction StepsCounted = new(e => e.PlayerStepsCountedTrigger, t => t.PlayerStepsCountedTrigger, _ => null);
    public static readonly PlayerAction DistanceTraveled =
        new(e => e.PlayerDistanceTraveledTrigger, t => t.PlayerDistanceTraveledTrigger, t => t.PlayerDistanceTraveledTrigger);

    /// <summary>
    /// Missing content gives null without running the selector, which would fail on it. Callers
    /// therefore see the same null for absent content and for content without this trigger, and
    /// have nothing to run in either case.
    /// </summary>
    internal ITrigger<IEternalGameEventContext>? OfEvent(GameEvent? content) => content is null ? null : ofEvent(content);
    internal ITrigger<IEternalGameEventTaskContext>? OfEventTask(GameEventTask? content) => content is null ? null : ofEventTask(content);
    internal ITrigger<IEternalQuestTaskContext>? OfQuestTask(QuestTask? content) => content is null ? null : ofQuestTask(content);
}
