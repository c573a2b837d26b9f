namespace Trailvex.Client.RunScreens;

/// <summary>Somebody tells a story, and no skill is awake.</summary>
public class PlayerExposition(PlayerDashboard dashboard) : SteppedDashboardState
{
    public override async Task Enter()
    {
        await base.Enter();
        dashboard.ShowActiveSkill(false);
    }
}
