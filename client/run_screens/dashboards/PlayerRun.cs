namespace Trailvex.Client.RunScreens;

/// <summary>The player dashboard's state while no skill is active: the current pace's skill is highlighted.</summary>
public class PlayerRun(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override void Tick() => dashboard.ShowActiveSkill(true);
}
