using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Base of the controllers that show one reward. True when the player went on; whoever pushes one takes it away again.</summary>
public abstract class GenericRewardPVC<Tpv> : KelvadiPVCModalBehaviour<Tpv, bool> where Tpv : PanelViewBase, IModalPanelView
{
    /// <summary>Gathers what the view has to show.</summary>
    protected abstract FrameTask Fill(Tpv view);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        await Fill(View!);
    }

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
