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

public class RunStartPVC : KelvadiPVCBehaviour<RunStartPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        View!.SetInitalPlayerList(activeRunController.Team, RunningPlayerListItem.EmptyMode.Nothing, isInParty: false, isLocalPlayerReady: false, allowGearChange: false);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        WWiseHelper.PostEventWithoutCallback(View!.runStartSfx);
    }
}
