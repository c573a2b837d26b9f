namespace Trailvex.Client.RunScreens;

/// <summary>The player dashboard's state during baseline calibration. Leaving it shows the needle.</summary>
public class PlayerSetBaseline(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override Task Enter()
    {
        dashboard.BaselineSet = false;
        return base.Enter();
    }

    public override void Tick() => dashboard.ShowActiveSkill(false);

    public override Task Exit()
    {
        dashboard.ShowNeedle();
        return base.Exit();
    }
}
