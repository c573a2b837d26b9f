using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>A state that takes one frame to come and one to go.</summary>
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
