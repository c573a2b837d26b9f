/*
 * Hands the run's team to the view before it appears, and plays the start sound only once it has
 * appeared. The list is for display only: empty places show nothing, and gear cannot be changed.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

public class RunStartPVC : KelvadiPVCBehaviour<RunStartPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        View!.SetInitalPlayerList(
            activeRunController.Team, RunningPlayerListItem.EmptyMode.Nothing, isInParty: false, isLocalPlayerReady: false, allowGearChange: false);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        WWiseHelper.PostEventWithoutCallback(View!.runStartSfx);
    }
}
