using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Base of the dashboard states that take one frame to enter and one to exit.</summary>
public abstract class SteppedDashboardState : DashboardState
{
    public override async Task Enter()
    {
        (Entered, Exited) = (false, false);
        await FrameTask.Yield(FrameStep.Update);
        Entered = true;
    }

    public override void Tick() { }

    public override async Task Exit()
    {
        await FrameTask.Yield(FrameStep.Update);
        Exited = true;
    }
}
