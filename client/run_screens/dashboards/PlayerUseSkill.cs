/*
 * Redraws the slots on each tick, so the running skill loses its active border while the pace is
 * outside its band.
 */
namespace Trailvex.Client.RunScreens;

public class PlayerUseSkill(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override void Tick() => dashboard.ShowActiveSkill(true);
}
