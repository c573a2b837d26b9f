/*
 * Translates server and controller events into updates of the lobby view. When the lobby appears,
 * ViewDidAppear clears the subscriptions and adds the party and match groups; when it disappears,
 * only the two matchmaking handlers are added back. The start of matchmaking records the party's
 * code, which makes IsMatching true, and a later update either enters the match or reports an
 * error. Joins and leaves redraw the slots at once and the team health a frame later.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

// Handlers for party and match server messages. Those of matchmaking stay subscribed while another screen covers the lobby.
public partial class LobbyPVC
{
    /// <summary>
    /// Includes the matchmaking handlers, which may still be subscribed from the time the lobby was
    /// covered. Call StopListening first, as ViewDidAppear does, or they would run twice per
    /// message.
    /// </summary>
    private void ListenToParty()
    {
        downstreamController.PartyPlayerJoin += OnPartyPlayerJoin;
        downstreamController.PartyPlayerLeave += OnPartyPlayerLeave;
        downstreamController.PartyPlayerChangeReadyStatus += OnPartyPlayerChangeReadyStatus;
        downstreamController.PartyMissionAreaChange += OnPartyMissionAreaChanged;
        downstreamController.PartyStatus += OnPartyStatus;
        ListenToMatchmaking();
    }

    private void ListenToMatchmaking()
    {
        downstreamController.PartyMatchmakingStarted += OnPartyMatchmakingStarted;
        downstreamController.PartyMatchmakingUpdate += OnPartyMatchmakingUpdate;
    }

    private void ListenToMatch()
    {
        downstreamController.LobbyStatus += OnLobbyStatus;
        downstreamController.LobbyEnd += OnLobbyEnd;
        downstreamController.PlayerJoin += OnLobbyPlayerJoin;
        downstreamController.PlayerLeave += OnLobbyPlayerLeave;
        downstreamController.PlayerList += OnLobbyPlayerList;
        downstreamController.RoleAndLoadout += RoleAndLoadoutHandler;
        missionAreasController.MissionAreasExpired += OnMissionAreaExpired;
        missionAreasController.MissionAreasUpdated += OnMissionAreasUpdated;
        playerController.EquippedChangedReverted += OnGearReverted;
    }

    /// <summary>
    /// EnterPartysMatch calls this alone before leaving the party, so that party messages no longer
    /// change the screen while the match handlers keep working. Removing a handler that isn't
    /// subscribed does nothing.
    /// </summary>
    private void StopListeningToParty()
    {
        downstreamController.PartyPlayerJoin -= OnPartyPlayerJoin;
        downstreamController.PartyPlayerLeave -= OnPartyPlayerLeave;
        downstreamController.PartyPlayerChangeReadyStatus -= OnPartyPlayerChangeReadyStatus;
        downstreamController.PartyMissionAreaChange -= OnPartyMissionAreaChanged;
        downstreamController.PartyStatus -= OnPartyStatus;
        downstreamController.PartyMatchmakingStarted -= OnPartyMatchmakingStarted;
        downstreamController.PartyMatchmakingUpdate -= OnPartyMatchmakingUpdate;
    }

    /// <summary>
    /// Must undo everything that ListenToParty and ListenToMatch add. A handler missing here would
    /// be added again at each appearance and run several times per message.
    /// </summary>
    private void StopListening()
    {
        StopListeningToParty();
        downstreamController.LobbyStatus -= OnLobbyStatus;
        downstreamController.LobbyEnd -= OnLobbyEnd;
        downstreamController.PlayerJoin -= OnLobbyPlayerJoin;
        downstreamController.PlayerLeave -= OnLobbyPlayerLeave;
        downstreamController.PlayerList -= OnLobbyPlayerList;
        downstreamController.RoleAndLoadout -= RoleAndLoadoutHandler;
        missionAreasController.MissionAreasExpired -= OnMissionAreaExpired;
        missionAreasController.MissionAreasUpdated -= OnMissionAreasUpdated;
        playerController.EquippedChangedReverted -= OnGearReverted;
    }

    private void OnPartyPlayerJoin(PartyPlayerJoinDetail detail)
    {
        View!.PlayerJoined(detail.Player!);
        UpdateLobbyTeamHealthOnNextFrame();
    }

    private void OnPartyPlayerLeave(PartyPlayerLeaveDetail detail)
    {
        // The freed place offers an invitation, whereas OnLobbyPlayerLeave marks it as searching,
        // since a match fills its own places.
        View!.PlayerLeave(detail.Player!, RunningPlayerListItem.EmptyMode.Invite);
        View.OnPlayerJoinedOrLeft();
        UpdateLobbyTeamHealthOnNextFrame();
    }

    /// <summary>
    /// A change by any member goes to the player list. Footer and gear access follow only for the
    /// local player, and not while matching, when the search status must stay.
    /// </summary>
    private void OnPartyPlayerChangeReadyStatus(PartyPlayerChangedReadyStatus detail)
    {
        View!.ReadyStatusChanged(detail);
        // The party withdraws the status when the others have left.
        if (!detail.IsReady && detail.TitlePlayerId == playerController.Id && !IsMatching)
            View.ShowReadiness(isReady: false, isInParty: true);
    }

    /// <summary>A new leader, or the state after a lost connection, with the match that has been found meanwhile.</summary>
    private void OnPartyStatus(PartyDetail detail)
    {
        // Cleared first so that SetupLobby doesn't draw the search footer for an old matchmaking.
        // EnterFoundMatch sets it again if the party already has a match.
        matchingPartyCode = null;
        SetupLobby();
        EnterFoundMatch();
    }

    private void OnPartyMissionAreaChanged(PartyMissionAreaChanged detail)
    {
        toastController.TryPushToast(missionAreasChanged);
        View!.SetRunHeader(detail.MissionArea);
    }

    private void OnPartyMatchmakingStarted(PartyMatchmakingStartedDetail detail)
    {
        // IsMatching compares this with the current party code, so it turns false by itself once
        // the player is in another party.
        matchingPartyCode = partyController.PartyCode;
        View!.AllowPlayerProfileView(false);
        View.SetEmptyPlayersToSearch();
        ShowMatchmaking();
        CloseInviteScreen().Forget();
    }

    /// <summary>
    /// A party of full size waits just for a mission, a smaller one also for other players, and the
    /// status line says which.
    /// </summary>
    private void ShowMatchmaking() => View!.SetFooterLayoutForMatching(partyController.Players.Count == RunningPlayerListHandler.PLAYER_COUNT);

    /// <summary>Nobody can join a party that is being matched.</summary>
    private async FrameTask CloseInviteScreen()
    {
        if (await pvcHelper.GetMainPVC<PartyInviteInfoPVC>(Assets.Get<PanelType>(MatchmakingPanels.PartyInvite)) is { } screen)
            await pvcHelper.PopMain(screen);
    }

    /// <summary>
    /// Runs even while another screen covers the lobby. An error ends the matching state, and a
    /// fatal one also makes the player leave the party; otherwise the match in detail.Result is
    /// entered.
    /// </summary>
    private void OnPartyMatchmakingUpdate(PartyMatchmakingUpdateDetail detail) => OnPartyMatchmakingUpdateAsync(detail).Forget();

    private void OnLobbyStatus(LobbyStatusDetail detail) => View!.SetLobbyInfo(detail);

    private void OnLobbyEnd(LobbyEndDetail detail) => View!.SetLobbyInfo(detail);

    private void OnLobbyPlayerJoin(PlayerJoinDetail detail)
    {
        View!.PlayerJoined(detail.Player!);
        UpdateLobbyTeamHealthOnNextFrame();
    }

    private void OnLobbyPlayerLeave(PlayerLeaveDetail detail)
    {
        View!.PlayerLeave(detail.Player!, RunningPlayerListItem.EmptyMode.Searching);
        UpdateLobbyTeamHealthOnNextFrame();
    }

    private void OnLobbyPlayerList(PlayerListDetail detail)
    {
        View!.SetInitalPlayerList(
            detail.Players, RunningPlayerListItem.EmptyMode.Searching, isInParty: false, isLocalPlayerReady: true, allowGearChange: false);
        UpdateLobbyTeamHealthOnNextFrame();
    }

    private void RoleAndLoadoutHandler(BattlePlayerRoleAndLoadoutDetail detail)
    {
        View!.UpdatePlayer(detail);
        View.SetTeamHealth(activeRunController.StartingTeamHealth);
    }

    private void OnMissionAreaExpired(List<MissionAreaScheduleEntry> missionAreas, bool didOurMissionExpire)
    {
        // Only announces the change; the header follows in OnMissionAreasUpdated.
        if (didOurMissionExpire)
            toastController.TryPushToast(missionAreasUpdating);
    }

    /// <summary>When the chosen area has closed, a player alone will run another one. Parties and matches keep theirs.</summary>
    private void OnMissionAreasUpdated(List<MissionAreaScheduleEntry> missionAreas, bool didOurMissionExpire)
    {
        // The header is set on each update, whether or not the player's own mission expired,
        // because didOurMissionExpire is not read here.
        if (!IsMatching && !partyController.IsInParty && !activeRunController.IsInRun)
            View!.SetRunHeader(missionAreasController.CurrentMissionArea);
    }

    private void OnGearReverted()
    {
        // In a run the redraw is skipped, so the match's slots and footer stay as they are.
        if (!activeRunController.IsInRun)
            SetupLobby();
    }

    /// <summary>Waits a frame, because the run updates its players from the same message, possibly after this screen.</summary>
    private void UpdateLobbyTeamHealthOnNextFrame()
    {
        Show().Forget();

        async FrameTask Show()
        {
            // The token ends the wait when this object is destroyed, so View isn't used
            // afterwards. Several messages in one frame each schedule an update, but all read the
            // current health, so repeats only rewrite the number.
            await FrameTask.NextFrame(DestroyToken);
            View!.SetTeamHealth(activeRunController.StartingTeamHealth);
        }
    }
}
