namespace Trailvex.Client.RunScreens;

/// <summary>The player dashboard's state during an intro or outro: no skill is highlighted.</summary>
public class PlayerExposition(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override async Task Enter()
    {
        await base.Enter();
        dashboard.ShowActiveSkill(false);
    }
}
