using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;

namespace Trailvex.Client.Screens;

/// <summary>Offers to rejoin the match that the player was in when the game was closed.</summary>
public class ReconnectAfterLoginPVC : ErrorPVC
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ReconnectAfterLoginPVC));

    /// <summary>Clears the saved match end time, so that each match is offered only once.</summary>
    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
        SetInteractable(true);
        PlayerCustomDataController.Instance.LastMatchEstimatedEndTimestamp = DateTime.MinValue;
    }

    /// <summary>Rejoins the match. On failure, shows an error and re-enables only the exit button.</summary>
    public override async FrameTask DoAction()
    {
        SetInteractable(false);
        if (await TryRejoin())
        {
            complete = true;
            return;
        }

        if (View is not { } view)
            return; // a restart has unloaded the panel
        view.Action.Text = "ERROR: Cannot rejoin match!";
        view.Exit?.Interactable = true;
    }

    /// <summary>Declines the offer.</summary>
    public void DoComplete() => complete = true;

    private static async FrameTask<bool> TryRejoin()
    {
        try
        {
            return await MatchmakingController.Instance.RejoinMatchWithMatchId(PlayerCustomDataController.Instance.LastMatchID) != null;
        }
        catch (Exception e)
        {
            // The player sees the same error for every cause.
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
