/*
 * Takes the player from a validated party code to the lobby. TryJoin needs lastValidPartyDetail to
 * be set by an earlier validation, connects through Enter and then opens the lobby. When
 * connecting fails, LeaveParty cleans up and the exception goes on, so that the view can choose
 * its message; cancelling gives false instead. JoinWithInvite validates the invitation's code
 * first and then takes the same path.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Matchmaking;

// Connecting to the validated party.
public partial class JoinTeamPVC
{
    private static readonly TimeSpan firstStatusTimeout = TimeSpan.FromSeconds(2);

    /// <summary>Joins the last validated party and opens its lobby. False when cancelled; any other failure is thrown.</summary>
    public async FrameTask<bool> TryJoin(CancellationToken cancellationToken)
    {
        if (lastValidPartyDetail is not { } party)
        {
            const string message = "Trying to join a party, but a party was never fetched in the first place. This state shouldn't be allowed";
            var failure = new UnhandledGameStateException(message);
            log.Fatal(message, failure);
            throw failure;
        }

        log.Info("Trying to join new party");
        if (partyController.IsInParty)
            log.Info("Since the player is already in a party, we are leaving there current");
        try
        {
            await Enter(party, cancellationToken);
        }
        catch (OperationCanceledException)
        {
            log.Warn("Party server connection attempt was cancelled.");
            partyController.PushGenericErrorToast(null, "Join party cancelled.");
            await LeaveParty();
            return false;
        }
        catch (Exception e) when (e is TimeoutException or RequestErrorException)
        {
            if (e is RequestErrorException)
                log.Error($"RequestErrorException: {e.Message}");
            else
                log.Warn("Timed out while attempting to connect to the party server to join party.");
            toastController.TryPushToast(failedToConnectToPartyToast);
            await connectionErrorPusher.PushAsync();
            await LeaveParty();
            throw;
        }
        catch (AuthorizationException e)
        {
            log.Warn($"{e.GetType().Name} Failed to join party: {e.Message}");
            if (e is MatchClosedException or MatchClosedToNewPlayersException)
                partyController.PushGenericErrorToast(null, "The party has closed.");
            await LeaveParty();
            throw;
        }

        // Stands outside the try block, so an error while opening the lobby doesn't count as a
        // failed connection and doesn't leave the party.
        await OpenLobby();
        return true;
    }

    /// <summary>Joins the invitation's party, or shows why its code is not valid.</summary>
    public async FrameTask JoinWithInvite(MissionInvitationDetail inviteDetail)
    {
        // Has to come before TryJoin, which takes no code and joins the last validated party. The
        // invitation is removed only after a successful join, so it survives a cancelled or failed
        // one.
        var result = await ValidateCode(inviteDetail.PartyCode);
        if (result != PartyCodeValidationResult.Valid)
            View?.ShowResult(result);
        else if (await TryJoin(DestroyToken))
            partyController.RemoveInvite(inviteDetail.PartyCode);
    }

    /// <summary>Connects to the party server and waits for its first status message, up to <see cref="firstStatusTimeout"/>.</summary>
    private async FrameTask Enter(PartyDetailsResponse party, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Thrown as a RequestErrorException so that TryJoin treats it like a failed connection.
        if (party.PartyServer == null)
            throw new RequestErrorException(nameof(TryJoin), PlayFabErrorCode.ServerFailedToStart, "The party has no server yet.");

        await downstreamController.ConnectToMatch(party.PartyServer, party.PartyCode!, cancellationToken);
        // The clock starts after connecting: if that takes 5 seconds, the wait runs until about
        // second 7.
        var latest = Time.UtcNow + firstStatusTimeout;
        await FrameTask.WaitUntil(() => partyController.PartyCode == party.PartyCode || Time.UtcNow > latest, cancellationToken);
        // WaitUntil also ends at the deadline, so the code tells the two cases apart. A status
        // that arrives right at the deadline still counts.
        if (partyController.PartyCode != party.PartyCode)
            throw new TimeoutException("Did not receive first party detail message within the expected period of time.");
    }

    private async FrameTask OpenLobby()
    {
        log.Info("Finding lobby controller.");
        if (await pvcHelper.GetMainPVC<LobbyPVC>(lobbyPanel) is not { } lobby)
            return;

        log.Info("Configure lobby controller.");
        await (await pvcHelper.MainStack.LoadCached()).PopAndPushAsync(2, lobby);
        lobby.SetupLobbyJoining();
    }

    private async FrameTask LeaveParty()
    {
        // An attempt can fail before a party is entered, and then there is nothing to leave.
        if (partyController.IsInParty)
            await partyController.LeaveParty();
    }
}
