namespace Trailvex.Client;

public class RunStartPVC : KelvadiPVCBehaviour<RunStartPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        IEnumerable<BasePlayerDetail> players = activeRunController is { IsInRun: true, CurrentRun: { } run } ? run.Players.Values : partyController.Players;
        View!.SetInitalPlayerList(players, RunningPlayerListItem.EmptyMode.Nothing, isInParty: false, isLocalPlayerReady: false, allowGearChange: false);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        WWiseHelper.PostEventWithoutCallback(View!.runStartSfx);
    }
}
