/*
 * Applies the party server's messages to currentPartyDetail, the local copy that properties such
 * as Players and LocalPlayer read. OnPartyStatus replaces the whole copy and completes the
 * connection that StartNewParty awaits, while the handlers for members and the mission area edit
 * the copy in place. SetListening attaches the handlers for Initialize and detaches them for
 * Dispose. Messages that arrive without a party change nothing, apart from a status, which is what
 * puts the player into one.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Matchmaking;

// Handlers for the party server's messages. They run before those of the screens.
public partial class PartyController
{
    /// <summary>
    /// Needs no party beforehand, so it doesn't call CanHandle. A later status finds no pending
    /// connection and just replaces the copy.
    /// </summary>
    public void OnPartyStatus(PartyDetail detail)
    {
        currentPartyDetail = detail;
        var pending = partyConnectionTcs;
        // Cleared before the result is set, so that code resumed by it no longer sees a pending
        // connection. TrySetResult tolerates a source that was already cancelled.
        partyConnectionTcs = null;
        pending?.TrySetResult();
    }

    public void OnPartyPlayerJoin(PartyPlayerJoinDetail? detail)
    {
        // A null detail and a null player are refused alike, which is what permits the
        // null-forgiving operators below.
        if (!CanHandle(nameof(OnPartyPlayerJoin), "player details", detail?.Player))
            return;

        var player = detail!.Player!;
        // A repeated join overwrites the member's entry at its place instead of adding a second
        // one. With members A, B and C, a join of B gives 1 and replaces that entry; an unknown
        // player gives -1 and is appended.
        var place = Players.FindIndex(known => known.TitleId == player.TitleId);
        if (place >= 0)
        {
            log.Info($"Player {player.DisplayName} with TitlePlayerId {player.TitleId} is already being tracked. Updating them in the party players list.");
            Players[place] = player;
        }
        else
        {
            log.Info($"Adding player {player.DisplayName} with TitlePlayerId {player.TitleId} to the tracked party players list.");
            Players.Add(player);
        }
    }

    public void OnPartyPlayerLeave(PartyPlayerLeaveDetail? detail)
    {
        if (!CanHandle(nameof(OnPartyPlayerLeave), "player details", detail?.Player))
            return;

        var player = detail!.Player!;
        // The local entry must stay: without it LocalPlayer would be null and IsPartyLeader false
        // while IsInParty is still true. LeaveParty drops the whole copy instead.
        if (player.TitleId == PlayerController.Instance.Id)
            log.Warn("Received OnPartyPlayerLeave event for this local client player. Ignoring.");
        else if (GetPartyPlayerDetail(player.TitleId) is { } known && Players.Remove(known))
            log.Info($"Removing player {player.DisplayName} with TitlePlayerId {player.TitleId} from tracked party players list.");
        else
            log.Info(
                $"Player {player.DisplayName} with TitlePlayerId {player.TitleId} left the game, "
                + "but was not being tracked in the party players list. Ignoring.");
    }

    public void OnPartyPlayerChangeReadyStatus(PartyPlayerChangedReadyStatus? detail)
    {
        if (!CanHandle(nameof(OnPartyPlayerChangeReadyStatus), "TitlePlayerId", detail?.TitlePlayerId))
            return;

        log.Info($"Received {nameof(OnPartyPlayerChangeReadyStatus)} event for TitlePlayerId {detail!.TitlePlayerId} and IsReady={detail.IsReady}");
        // Changes the entries in place. An ID that matches no member changes nothing.
        foreach (var player in Players.Where(player => player.TitleId == detail.TitlePlayerId))
            player.Ready = detail.IsReady;
    }

    public void OnPartyMissionAreaChange(PartyMissionAreaChanged detail)
    {
        if (!CanHandle(nameof(OnPartyMissionAreaChange)))
            return;

        if (detail.MissionArea is { } area)
            log.Info($"Received OnPartyMissionAreaChange event. The new party mission area is '{area.Name}' (Id={area.Id}).");
        else
            log.Warn($"Received OnPartyMissionAreaChange event. The new party mission area with id={detail.MissionAreaId} is unrecognized.");
        // Stored even when the area is unrecognized. The MissionArea property compares this ID
        // with its cached area and looks the area up again when they differ.
        currentPartyDetail!.MissionAreaId = detail.MissionAreaId;
    }

    /// <summary>The lobby acts on the result; here an error is only logged.</summary>
    public void OnPartyMatchmakingUpdate(PartyMatchmakingUpdateDetail detail)
    {
        if (CanHandle(nameof(OnPartyMatchmakingUpdate)) && detail.Error is { } error)
            log.Error(
                $"Client recieved {nameof(OnPartyMatchmakingUpdate)} event with the following error:\n{error.Code}\n{error.Message}\nFatal: {error.Fatal}");
    }

    /// <summary>
    /// Needs no party check: Players is empty without a party, so the loop does nothing.
    /// </summary>
    public void RoleAndLoadoutHandler(BattlePlayerRoleAndLoadoutDetail detail)
    {
        foreach (var player in Players.Where(player => player.TitleId == detail.TitleId))
        {
            (player.RoleId, player.GearId) = (detail.RoleId, detail.GearId);
            (player.GearLevel, player.GearExp, player.GearNftDetails) = (detail.GearLevel, detail.GearExp, detail.GearNftDetails);
        }
    }

    private void SetListening(bool listen)
    {
        var downstream = DownstreamController.Instance;
        // Handlers are removed first in either case, so a repeated call with true still leaves
        // each attached once. A handler added below needs its removal here too, or it would stay
        // attached after Dispose.
        downstream.PartyStatus -= OnPartyStatus;
        downstream.PartyPlayerJoin -= OnPartyPlayerJoin;
        downstream.PartyPlayerLeave -= OnPartyPlayerLeave;
        downstream.PartyPlayerChangeReadyStatus -= OnPartyPlayerChangeReadyStatus;
        downstream.PartyMissionAreaChange -= OnPartyMissionAreaChange;
        downstream.PartyMatchmakingUpdate -= OnPartyMatchmakingUpdate;
        downstream.RoleAndLoadout -= RoleAndLoadoutHandler;
        if (!listen)
            return;

        downstream.PartyStatus += OnPartyStatus;
        downstream.PartyPlayerJoin += OnPartyPlayerJoin;
        downstream.PartyPlayerLeave += OnPartyPlayerLeave;
        downstream.PartyPlayerChangeReadyStatus += OnPartyPlayerChangeReadyStatus;
        downstream.PartyMissionAreaChange += OnPartyMissionAreaChange;
        downstream.PartyMatchmakingUpdate += OnPartyMatchmakingUpdate;
        downstream.RoleAndLoadout += RoleAndLoadoutHandler;
    }

    /// <summary>
    /// Tests the value before the party, so a null part is logged as an error even when the player
    /// isn't in a party.
    /// </summary>
    private bool CanHandle(string message, string part, object? value)
    {
        if (value != null)
            return CanHandle(message);

        log.Error($"Received {message} event with null {part}. Ignoring.");
        return false;
    }

    private bool CanHandle(string message)
    {
        if (IsInParty)
            return true;

        log.Warn($"Received {message} event, but we're not in a party. Ignoring.");
        return false;
    }
}
