namespace Trailvex.Client.RunScreens;

/// <summary>No skill runs: the one that could is marked.</summary>
public class PlayerRun(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override void Tick() => dashboard.ShowActiveSkill(true);
}
