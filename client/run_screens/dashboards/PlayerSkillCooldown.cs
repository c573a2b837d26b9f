/*
 * Redraws the slots on each tick, so that borders and the status icon follow the pace during a
 * cooldown.
 */
namespace Trailvex.Client.RunScreens;

public class PlayerSkillCooldown(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override void Tick() => dashboard.ShowActiveSkill(true);
}
