namespace Trailvex.Client;

/// <summary>Offers the way back into a match that still runs. It is offered once.</summary>
public class ReconnectAfterLoginPVC : ErrorPVC
{
    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
        SetInteractable(true);
        PlayerCustomDataController.Instance.LastMatchEstimatedEndTimestamp = DateTime.MinValue;
    }

    /// <summary>Rejoins the match.</summary>
    public override async FrameTask DoAction()
    {
        SetInteractable(false);
        try
        {
            complete = await MatchmakingController.Instance.RejoinMatchWithMatchId(PlayerCustomDataController.Instance.LastMatchID) != null;
        }
        catch (Exception)
        {
            complete = false;
        }

        if (complete || View is not { } view) return;
        view.Action.Text = "ERROR: Cannot rejoin match!";
        view.Exit?.Interactable = true;
    }

    public void DoComplete() => complete = true;

    private void SetInteractable(bool interactable)
    {
        View!.Ok.Interactable = interactable;
        View.Exit?.Interactable = interactable;
    }
}
