using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Base of the controllers that ask the player something and hand the answer to whoever opened them.</summary>
public abstract class KelvadiPVCModalBehaviour<T1, T2> : KelvadiPVCBehaviour<T1> where T1 : PanelViewBase, IModalPanelView
{
    /// <summary>The answer; a cancelled modal has one of its own for that.</summary>
    public abstract FrameTask<T2> WaitForModalCompletedOrCancelled();

    /// <summary>Pushes itself on the main stack, and stays there.</summary>
    public async FrameTask<T2> PushModalAndWaitForCompleteOrCancelled()
    {
        await pvcHelper.PushMain(this);
        return await WaitForModalCompletedOrCancelled();
    }
}
