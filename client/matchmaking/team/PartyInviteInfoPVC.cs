/*
 * Shows the state of the invite screen and starts a party for a player without one. ViewDidAppear
 * passes the party state to the view and, if needed, runs StartParty in the background, which on
 * success shows the code and sets up a loaded lobby. The two sides share startPartyCts:
 * ViewWillDisappear cancels through it, and StartParty compares it with its own source to see
 * whether it is still the latest attempt.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Controls the invite screen, and creates a party when the player has none.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The method that creates the token source disposes it.")]
public class PartyInviteInfoPVC : KelvadiPVCBehaviour<PartyInviteInfoPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PartyInviteInfoPVC));

    internal PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);
    internal ToastPanelTypeAssetReference missionAreaNotAvailableToast = new(MatchmakingPanels.MissionAreaNotAvailableToast);
    internal ToastPanelTypeAssetReference partyNetworkAtCapacityToast = new(MatchmakingPanels.PartyNetworkFullToast);
    internal ToastPanelTypeAssetReference copiedToast = new(MatchmakingPanels.CodeCopiedToast);
    internal ToastPanelTypeAssetReference failedToConnectToPartyToast = new(MatchmakingPanels.PartyConnectFailedToast);

    /// <summary>Cancels the pending party creation; null when there is none.</summary>
    private CancellationTokenSource? startPartyCts;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        var isInParty = partyController.IsInParty;
        View!.SetIsInParty(isInParty);
        if (!isInParty)
            CreateNewPartyAndConnectToPartyServer();
    }

    /// <summary>Closing the screen cancels a pending party creation.</summary>
    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        startPartyCts?.Cancel();
    }

    public void CreateNewPartyAndConnectToPartyServer() => StartParty().Forget();

    public void Copy() => PartyCodeSharing.CopyAndShare(copiedToast);

    private async FrameTask StartParty()
    {
        using var start = startPartyCts = new();
        try
        {
            await partyController.StartNewParty(missionAreasController.CurrentMissionArea, start.Token);
            await FrameTask.NextFrame().InThisSession();
            // Ends the dots before the code is shown. SetTeamCode comes second because
            // SetIsInParty writes the same label.
            View!.SetIsInParty(true);
            View.SetTeamCode(partyController.PartyCode);
            if (await pvcHelper.GetMainPVC<LobbyPVC>(lobbyPanel) is { IsViewLoaded: true } lobby)
                lobby.SetupLobby();
        }
        catch (Exception e) when (start.IsCancellationRequested && e is OperationCanceledException or RequestErrorException or TimeoutException)
        {
            // The player closed the screen. Leave the party state alone, and the view too if a newer attempt owns it.
            if (startPartyCts == start)
                View?.CancelStartingParty();
        }
        catch (Exception e) when (e is OperationCanceledException or InvalidSessionTicketException or PlayerBannedException)
        {
            // A newer attempt has replaced this one, or the logout that follows takes over.
            View?.CancelStartingParty();
        }
        catch (TimeoutException)
        {
            // Reached only when the attempt was not cancelled, as the first catch takes a timeout
            // that follows a cancellation. The screen is not popped here.
            View?.CancelStartingParty();
            toastController.PushGenericErrorToast(null, "Failed to connect to the party service.");
        }
        catch (RequestErrorException e)
        {
            View?.CancelStartingParty();
            ShowError(e);
            // Unlike a timeout, a refused request also leaves the party and closes the screen.
            await partyController.LeaveParty();
            await pvcHelper.PopMain(this);
        }
        finally
        {
            // Cleared before the source is disposed at the end of the method, so that
            // ViewWillDisappear can't cancel a disposed one, which would throw. If a newer attempt
            // has stored its own source, that one stays.
            if (startPartyCts == start)
                startPartyCts = null;
        }
    }

    private void ShowError(RequestErrorException refusal)
    {
        // The error code decides before the connection state: EntityNotAllowed shows the mission
        // area toast even if IsConnectionLost is true. A code not listed here, without a lost
        // connection, gives null, and the error is only logged.
        ToastPanelTypeAssetReference? toast = refusal.ErrorCode switch
        {
            PlayFabErrorCode.ServerFailedToStart => failedToConnectToPartyToast,
            PlayFabErrorCode.EntityNotAllowed => missionAreaNotAvailableToast,
            PlayFabErrorCode.MultiplayerServerUnavailable => partyNetworkAtCapacityToast,
            _ => refusal.IsConnectionLost ? failedToConnectToPartyToast : null,
        };
        if (toast != null)
            toastController.TryPushToast(toast);
        else
            log.FatalUnknownErrorCode(refusal);
    }
}
