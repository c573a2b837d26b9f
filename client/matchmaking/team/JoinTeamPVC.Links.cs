/*
 * Follows a party link from the click to the join. OnDeepLinkClicked stores the link's code in
 * TryingToJoinPartyCode, takes the player out of the current party or lobby, and hands over to
 * TryJoinExistingInvite, which validates the code and joins. While a run is going on, the click
 * only leaves the mission: the code stays in the property for a later call of
 * TryJoinExistingInvite.
 */
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

// Deep links from push notifications that carry a party code.
public partial class JoinTeamPVC
{
    private const string PartyCodeKey = "partyCode";

    /// <summary>The party code of a pending deep link; null when there is none.</summary>
    public string? TryingToJoinPartyCode { get; set; }

    public override async FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail)
    {
        // The refresh comes first, so that a loaded view redraws from the new invites.
        await partyController.ListMissionInvitesFromFriends(refresh: true);
        if (IsViewLoaded)
            await View!.RefreshInvitesList();
    }

    public override async FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail)
    {
        // Reported before anything is left: the report picks its event from the party and run
        // state and reads LastMatchID, which the steps below change.
        ReportFollowedLink();
        TryingToJoinPartyCode = linkDetail.message?.Data.GetValueOrDefault(PartyCodeKey);
        log.Info($"Join Team Deep Link clicked with party code: {TryingToJoinPartyCode}");
        if (string.IsNullOrEmpty(TryingToJoinPartyCode))
            return;

        if (activeRunController.IsRunning)
        {
            // The home screen follows the link when the player is back there.
            await LeaveMission();
            return;
        }
        if (partyController.IsInParty)
        {
            await partyController.LeaveParty();
            playerCustomDataController.LastMatchID = "";
        }
        if (activeRunController.IsInLobby)
        {
            activeRunController.EndRun(RunEndReason.Quit_Lobby);
            playerCustomDataController.LastMatchID = "";
        }
        await TryJoinExistingInvite();
    }

    /// <summary>Joins the party of <see cref="TryingToJoinPartyCode"/>. After an unknown error or an exception the code is kept for a retry.</summary>
    public async FrameTask TryJoinExistingInvite()
    {
        var code = TryingToJoinPartyCode;
        try
        {
            // A newer ValidateCode call makes this one throw OperationCanceledException, which the
            // catch below lets through to the caller without clearing the code.
            var result = await ValidateCode(code);
            if (result == PartyCodeValidationResult.Valid)
            {
                if (await TryJoin(DestroyToken))
                    partyController.RemoveInvite(code);
            }
            else
            {
                partyController.PushGenericErrorToast(null, View?.GetErrorMessage(result));
            }

            // A refused code, such as one with PartyNotFound, is dropped here, and so is a valid
            // one even when TryJoin returned false.
            if (result != PartyCodeValidationResult.UnknownError)
                TryingToJoinPartyCode = null;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error($"Deep Link data is malformed\r\n{e}");
        }
    }

    private async FrameTask LeaveMission()
    {
        await runPausedPanelPusher.ClearAndPushAsync();
        if (await pvcHelper.GetMainPVC<RunPausedPVC>(runPausedPanelRef) is { } pause)
            await pause.LeaveMission(true);
    }

    private void ReportFollowedLink()
    {
        var analytics = ClientAnalyticsController.Instance;
        // The party goes first: a player who is in a party and in a run is reported only as
        // leaving the party.
        if (partyController.IsInParty)
            analytics.PlayerLeavingPartyToAcceptMissionInvitation(partyController.PartyCode!);
        else if (activeRunController.IsInRun)
            analytics.PlayerLeavingBattleToAcceptMissionInvitation(playerCustomDataController.LastMatchID);
        else
            analytics.PlayerFollowingDeepLinkToAcceptMissionInvitation();
    }
}
