using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

// Getting ready, entering a match, and cancelling.
public partial class LobbyPVC
{
    /// <summary>The code of the party for which matchmaking has started.</summary>
    private string? matchingPartyCode;

    /// <summary>The player has left the party's server and is connecting to the match's.</summary>
    private bool isSwitchingToMatch;

    /// <summary>True while the party is in matchmaking or switching to the match server. Its members can't cancel then.</summary>
    public bool IsMatching => isSwitchingToMatch || (matchingPartyCode != null && matchingPartyCode == partyController.PartyCode);

    /// <summary>Returns whether the player is ready afterwards. Without a party, getting ready joins a match.</summary>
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
            return await playerController.WaitForGearChanges() && await partyController.ToggleReadyStatus();
        }

        log.Info("Player changed ready status - as solo");
        View.SetEmptyPlayersToSearch();
        View.SetFooterLayoutForMatching(false);
        if (OskelPlayerPrefs.VibrationEnabled)
            Device.Phone.Vibrate(Vibration.Standard);
        // After a failed change of gear, the player may want to choose again.
        var match = await playerController.WaitForGearChanges() ? await matchmakingController.JoinMatchSolo() : null;
        if (partyController.IsInParty || activeRunController.IsInRun)
            log.Info("The player has gone elsewhere while a match was found.");
        else if (match != null)
            return await TryEnter(match, fromParty: false);
        else
            View.ResetViewForSolo();
        return false;
    }

    /// <summary>Leaves the match's lobby; else clears the ready status in the party; else asks whether to exit the lobby.</summary>
    public async FrameTask<(bool IsReady, bool IsInParty)> Cancel()
    {
        if (activeRunController.IsInLobby)
        {
            activeRunController.EndRun(RunEndReason.Quit_Lobby);
            playerCustomDataController.LastMatchID = "";
            SetupLobby();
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

    /// <summary>Opens the party screen, with the code and the friends to invite.</summary>
    public void ShowParty() => partyInvitePanelPusher.Push();

    private async FrameTask OnPartyMatchmakingUpdateAsync(PartyMatchmakingUpdateDetail detail)
    {
        if (detail.Error is { } error)
        {
            log.Error("Received matchmaking update with errors!");
            matchingPartyCode = null;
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
        await EnterPartysMatch(detail.Result);
    }

    /// <summary>Enters the match that the party has found while this player was away from the lobby or offline.</summary>
    private void EnterFoundMatch()
    {
        if (partyController.FoundMatch is not { } match)
            return;
        OnPartyMatchmakingStarted(new());
        EnterPartysMatch(match).Forget();
    }

    private async FrameTask EnterPartysMatch(JoinMatchResponse? match)
    {
        StopListeningToParty();
        log.Info("Client provided with valid matchmaking details. Leaving party");
        (matchingPartyCode, isSwitchingToMatch) = (null, true);
        try
        {
            await partyController.LeaveParty();
            log.Info("Party left, starting run/lobby");
            await TryEnter(match, fromParty: true);
        }
        finally
        {
            isSwitchingToMatch = false;
        }
    }

    /// <summary>Connects to a match. On a failure, shows a toast and returns false.</summary>
    private async FrameTask<bool> TryEnter(JoinMatchResponse? match, bool fromParty)
    {
        try
        {
            return await activeRunController.CreateMatchedRun(match);
        }
        catch (Exception e) when (e is PlayerBannedException or InvalidSessionTicketException || View == null)
        {
            // The logout that follows takes over, or a restart has unloaded the lobby.
        }
        catch (Exception e) when (e is OperationCanceledException or TimeoutException)
        {
            if (fromParty)
                LogFailedSwitch(e);
            toastController.PushGenericErrorToast(
                null, e is TimeoutException ? "Failed to connect to server. Connection timed out." : "Connection to server was cancelled.");
            if (fromParty)
                findRunPusher.ClearAndPush();
            else
                View!.ResetViewForSolo();
        }
        catch (Exception e) when (e is RequestErrorException or AuthorizationException)
        {
            if (fromParty)
                LogFailedSwitch(e);
            toastController.PushGenericErrorToast(fromParty ? null : e as RequestErrorException, "Unable to start run.");
            findRunPusher.ClearAndPush();
        }
        // The service may have let the player in, with an answer that came too late.
        if (playerCustomDataController.LastMatchID == match?.MatchId)
            playerCustomDataController.LastMatchID = "";
        return false;
    }

    private static void LogFailedSwitch(Exception failure)
    {
        const string Failed = "Failed to switch connections from party server to the run server due to";
        if (failure is OperationCanceledException)
            log.Warn("Operation cancelled while switching connections from the party server to the run server.");
        else if (failure is TimeoutException)
            log.Error("Timed out while attempting to switch connections from the party server to the run server.");
        else if (failure is RequestErrorException refusal)
            log.Error($"{Failed} error: {refusal.ErrorCode} - {refusal.Message}", refusal);
        else
            log.Warn($"{Failed} authorization error: {failure.Message}");
    }
}
