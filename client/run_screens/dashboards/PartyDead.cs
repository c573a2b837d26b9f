/*
 * Hides the team's defence indicator on entry, then enters like other stepped states.
 */
namespace Trailvex.Client.RunScreens;

public class PartyDead(PartyDashboard dashboard) : SteppedDashboardState
{
    public override Task Enter()
    {
        dashboard.DefenseIndicator.SetActive(false);
        return base.Enter();
    }
}
