/*
 * Translates notifications about a player into PlayerAction values. Every public method picks one
 * action and passes it to React, which a subclass implements, and hands the resulting task back to
 * the caller. No state is kept here.
 */
namespace Trailvex.Server;

/// <summary>Receives notifications of a player's actions.</summary>
public abstract class ActionListener
{
    public FrameTask OnMissionStarted() => React(PlayerAction.MissionStarted);
    public FrameTask OnMissionCompleted() => React(PlayerAction.MissionCompleted);
    public FrameTask OnEnemyDefeated() => React(PlayerAction.EnemyDefeated);
    public FrameTask OnSkillDealtDamage() => React(PlayerAction.DamageDealt);
    public FrameTask OnSkillHeal() => React(PlayerAction.Healed);
    public FrameTask OnSkillBlockDamage() => React(PlayerAction.DamageBlocked);
    public FrameTask OnSkillActivated() => React(PlayerAction.SkillActivated);
    public FrameTask OnGearUpgraded() => React(PlayerAction.GearUpgraded);
    public FrameTask OnPlayerLevelUp() => React(PlayerAction.LevelReached);
    public FrameTask OnGearExpEarned() => React(PlayerAction.GearExpEarned);
    public FrameTask OnPlayerExpEarned() => React(PlayerAction.ExpEarned);
    public FrameTask OnPlayerLogin() => React(PlayerAction.LoggedIn);
    public FrameTask OnDistanceTraveled() => React(PlayerAction.DistanceTraveled);

    /// <summary>
    /// Being internal and abstract, it can be implemented only where internals are visible, so
    /// other assemblies can call a listener but not write one.
    /// </summary>
    internal abstract FrameTask React(PlayerAction action);
}
