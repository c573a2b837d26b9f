using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

// Into a match, and out of it.
public partial class LobbyPVC
{
    /// <summary>The party is being matched: its members can only wait.</summary>
    public bool IsMatching { get; private set; }

    /// <summary>Whether the player is ready afterwards. Alone, that means to be in a match.</summary>
    public async FrameTask<bool> ToggleReadiness()
    {
        if (isLobbyBuiltForFTUE)
        {
            const string message = "Toggling readiness in a FTUE is not supported";
            log.Fatal(message, new UnhandledGameStateException(message));
            return false;
        }

        View!.SetLocalPlayerChangeGear(false);
        View.AllowPlayerProfileView(false);
        if (partyController.IsInParty)
        {
            log.Info("Player changed ready status - in party");
            return await partyController.ToggleReadyStatus();
        }

        log.Info("Player changed ready status - as solo");
        View.SetEmptyPlayersToSearch();
        View.SetFooterLayoutForMatching(false);
        if (OskelPlayerPrefs.VibrationEnabled)
            Device.Phone.Vibrate(Vibration.Standard);
        var match = await matchmakingController.JoinMatchSolo();
        if (!partyController.IsInParty && !activeRunController.IsInRun)
            return await TryEnter(match, View.ResetViewForSolo);

        log.Info("The player has gone elsewhere while a match was found.");
        return false;
    }

    /// <summary>Takes the readiness back, leaves the match, or asks whether to leave the lobby.</summary>
    public async FrameTask<(bool IsReady, bool IsInParty)> Cancel()
    {
        if (activeRunController.IsInLobby)
        {
            activeRunController.EndRun(RunEndReason.Quit_Lobby);
            playerCustomDataController.LastMatchID = "";
            return (false, partyController.IsInParty);
        }
        if (partyController.IsInParty)
        {
            await partyController.SetReadyStatus(false);
            return (partyController.LocalPlayer is { Ready: true }, partyController.IsInParty);
        }

        await confirmExitLobbyPanelPusher.PushAsync();
        return (false, false);
    }

    public void CopyPartyCode() => PartyCodeSharing.CopyAndShare(copiedToast);

    private async FrameTask OnPartyMatchmakingUpdateAsync(PartyMatchmakingUpdateDetail detail)
    {
        if (detail.Error is { } error)
        {
            log.Error("Received matchmaking update with errors!");
            IsMatching = false;
            partyController.PushGenericErrorToast(new(nameof(OnPartyMatchmakingUpdate), error.Code, error.Message), error.Message);
            if (!error.Fatal)
            {
                SetupLobby();
                return;
            }

            await partyController.LeaveParty();
            findRunPusher.Push();
            return;
        }

        log.Debug("Received matchmaking update");
        StopListeningToParty();
        log.Info("Client provided with valid matchmaking details. Leaving party");
        await partyController.LeaveParty();
        log.Info("Party left, starting run/lobby");
        await TryEnter(detail.Result, findRunPusher.ClearAndPush);
        IsMatching = false;
    }

    /// <summary>Connects to a match. The player hears why, when that fails.</summary>
    /// <param name="giveUp">Brings back what can be tried again.</param>
    private async FrameTask<bool> TryEnter(JoinMatchResponse? match, Action giveUp)
    {
        try
        {
            return await activeRunController.CreateMatchedRun(match);
        }
        catch (OperationCanceledException)
        {
            toastController.PushGenericErrorToast(null, "Connection to server was cancelled.");
            giveUp();
        }
        catch (TimeoutException)
        {
            toastController.PushGenericErrorToast(null, "Failed to connect to server. Connection timed out.");
            giveUp();
        }
        catch (Exception e) when (e is PlayerBannedException or InvalidSessionTicketException)
        {
            // The logout that follows takes over.
        }
        catch (Exception e) when (e is RequestErrorException or AuthorizationException)
        {
            toastController.PushGenericErrorToast(e as RequestErrorException, "Unable to start run.");
            findRunPusher.ClearAndPush();
        }
        return false;
    }
}
