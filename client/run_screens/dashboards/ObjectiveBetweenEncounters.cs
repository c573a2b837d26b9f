/*
 * Blanks the enemy and objective texts and the portraits between objectives; Enter and Exit each
 * wait for a LateUpdate step before they report that they are done, and Tick has nothing to do.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

public class ObjectiveBetweenEncounters(ObjectiveDashboard dashboard) : DashboardState
{
    public override async Task Enter()
    {
        (Entered, Exited) = (false, false);
        dashboard.ClearEnemyTexts();
        dashboard.ClearObjectiveTexts();
        dashboard.SetObjectivePortrait(null);
        dashboard.DefenseIndicator.SetActive(dashboard.Defending);
        await FrameTask.Yield(FrameStep.LateUpdate);
        Entered = true;
    }

    public override void Tick() { }

    public override async Task Exit()
    {
        await FrameTask.Yield(FrameStep.LateUpdate);
        Exited = true;
    }
}
