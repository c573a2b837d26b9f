namespace Trailvex.Client;

public class PlayerSkillCooldown(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override void Tick() => dashboard.ShowActiveSkill(true);
}
