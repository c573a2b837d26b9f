/*
 * Gives each thing a player can do its own method, which passes the matching PlayerAction to
 * React. There the player's events and then the quests get the action. The methods carry no
 * amounts or details, only the kind of action.
 */
namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public FrameTask OnMissionStarted() => React(PlayerAction.MissionStarted);
    public FrameTask OnMissionCompleted() => React(PlayerAction.MissionCompleted);
    public FrameTask OnEnemyDefeated() => React(PlayerAction.EnemyDefeated);
    public FrameTask OnSkillDealtDamage() => React(PlayerAction.DamageDealt);
    public FrameTask OnSkillHeal() => React(PlayerAction.Healed);
    public FrameTask OnSkillBlockDamage() => React(PlayerAction.DamageBlocked);
    public FrameTask OnSkillActivated() => React(PlayerAction.SkillActivated);
    public FrameTask OnPlayerLevelUp() => React(PlayerAction.LevelReached);
    public FrameTask OnPlayerExpEarned() => React(PlayerAction.ExpEarned);
    public FrameTask OnGearUpgraded() => React(PlayerAction.GearUpgraded);
    public FrameTask OnGearExpEarned() => React(PlayerAction.GearExpEarned);
    public FrameTask OnPlayerLogin() => React(PlayerAction.LoggedIn);
    public FrameTask OnPlayerStepsCounted() => React(PlayerAction.StepsCounted);
    public FrameTask OnDistanceTraveled() => React(PlayerAction.DistanceTraveled);

    /// <summary>Lets live events and quests react; the event parameters say more about the action.</summary>
    private async FrameTask React(PlayerAction action)
    {
        // One after the other: quests start only when the events have finished, and see what these
        // changed. If the events throw, the quests don't react.
        await Events.React(action);
        await Quests.React(action);
    }
}
