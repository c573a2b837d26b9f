using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;

namespace Trailvex.Client.Screens;

/// <summary>Offers the way back into a match that the player was in when the game was closed.</summary>
public class ReconnectAfterLoginPVC : ErrorPVC
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ReconnectAfterLoginPVC));

    /// <summary>Each match is offered once.</summary>
    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
        SetInteractable(true);
        PlayerCustomDataController.Instance.LastMatchEstimatedEndTimestamp = DateTime.MinValue;
    }

    /// <summary>Joins the match again. When that fails, the player can only leave the offer.</summary>
    public override async FrameTask DoAction()
    {
        SetInteractable(false);
        if (await TryRejoin())
        {
            complete = true;
            return;
        }

        View!.Action.Text = "ERROR: Cannot rejoin match!";
        View.Exit?.Interactable = true;
    }

    /// <summary>The player stays away from the match.</summary>
    public void DoComplete() => complete = true;

    private static async FrameTask<bool> TryRejoin()
    {
        try
        {
            return await MatchmakingController.Instance.RejoinMatchWithMatchId(PlayerCustomDataController.Instance.LastMatchID) != null;
        }
        catch (Exception e)
        {
            // Whatever the reason, the player is told the same.
            log.Warn("The way back into the match failed.", e);
            return false;
        }
    }

    private void SetInteractable(bool value)
    {
        View!.Ok.Interactable = value;
        View.Exit?.Interactable = value;
    }
}
