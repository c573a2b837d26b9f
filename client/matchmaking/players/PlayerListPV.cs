/*
 * Keeps a screen's team list in step with matchmaking events by passing them to a
 * RunningPlayerListHandler, which owns the slots. SetInitalPlayerList comes first, because it
 * creates the slots that the other calls look up or index. Joins, updates and ready changes then
 * find a slot by player id, while the sounds are played here. The class holds no player data of
 * its own, and playersList has to be assigned before the first call.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Base of the screens that show the team's player slots.</summary>
public class PlayerListPV<T> : PanelViewSelfController<T> where T : class, IPanelViewController
{
    private static readonly ILog log = LogManager.GetLogger("PlayerListPV`1");

    internal RunningPlayerListHandler playersList = null!;
    internal SoundEvent? playerJoinSFX = Parts.Sound("Player_Join");
    internal SoundEvent? playerReadySFX = Parts.Sound("Player_Ready");

    /// <summary>Clears and refills the slots.</summary>
    /// <param name="players">May include the local player.</param>
    public void SetInitalPlayerList(
        IEnumerable<BasePlayerDetail>? players,
        RunningPlayerListItem.EmptyMode startingDisplayMode,
        bool isInParty,
        bool isLocalPlayerReady,
        bool allowGearChange)
    {
        // A party overrides the caller's choice: with isInParty true, even Searching or Nothing
        // turns into Invite.
        var emptyMode = isInParty ? RunningPlayerListItem.EmptyMode.Invite : startingDisplayMode;
        foreach (var player in playersList.Restart(players, emptyMode, isLocalPlayerReady, allowGearChange))
        {
            // The type decides the overload and so the ready mark: a PartyPlayerDetail brings its
            // own Ready flag, a PlayerDetail counts as ready. The local player is not in this
            // list, as Restart has filled that slot itself.
            if (player is PartyPlayerDetail member)
                playersList.FillPlayerIntoAnySlot(member);
            else if (player is PlayerDetail runner)
                playersList.FillPlayerIntoAnySlot(runner);
            else
                log.Warn("Unknown party player type!");
        }
    }

    public void AllowPlayerProfileView(bool allowed) => playersList.AllowPlayerProfileView(allowed);

    public void SetLocalPlayerChangeGear(bool state) => playersList.LocalPlayer.SetChangeGear(state);

    public void PlayerJoined(PartyPlayerDetail player)
    {
        WWiseHelper.PostEventWithoutCallback(playerJoinSFX);
        playersList.FillPlayerIntoAnySlot(player);
        OnPlayerJoinedOrLeft();
    }

    public void PlayerJoined(PlayerDetail player)
    {
        WWiseHelper.PostEventWithoutCallback(playerJoinSFX);
        playersList.FillPlayerIntoAnySlot(player);
        OnPlayerJoinedOrLeft();
    }

    public void PlayerLeave(PartyPlayerDetail player, RunningPlayerListItem.EmptyMode mode) => InternalPlayerLeave(player.TitleId, mode);

    public void PlayerLeave(PlayerDetail player, RunningPlayerListItem.EmptyMode mode) => InternalPlayerLeave(player.TitleId, mode);

    /// <summary>Empties a remote player's slot. The local player's id is ignored.</summary>
    public void InternalPlayerLeave(string? titlePlayerId, RunningPlayerListItem.EmptyMode mode) =>
        playersList.GetPlayerInSlotExcludingLocalPlayer(titlePlayerId)?.Empty(mode);

    public void SetEmptyPlayersToSearch() => playersList.EmptyFreeSlots(RunningPlayerListItem.EmptyMode.Searching);

    public void SetEmptyPlayersToInvite() => playersList.EmptyFreeSlots(RunningPlayerListItem.EmptyMode.Invite);

    public void UpdatePlayer(PartyPlayerDetail player) => playersList.UpdatePlayerInSlot(player);

    public void UpdatePlayer(PlayerDetail player) => playersList.UpdatePlayerInSlot(player);

    public void UpdatePlayer(BattlePlayerRoleAndLoadoutDetail detail) => playersList.UpdatePlayerInSlot(detail);

    /// <summary>
    /// The sound marks only a change to ready, and plays even if no slot has the id. The local
    /// player's slot is searched too, unlike in InternalPlayerLeave.
    /// </summary>
    public void ReadyStatusChanged(PartyPlayerChangedReadyStatus detail)
    {
        if (detail.IsReady)
            WWiseHelper.PostEventWithoutCallback(playerReadySFX);
        playersList.GetPlayerInSlot(detail.TitlePlayerId)?.ChangeReadyStatus(detail.IsReady);
    }

    /// <summary>
    /// Runs after the slot is filled, so an override already sees the new player.
    /// </summary>
    public virtual void OnPlayerJoinedOrLeft() { }
}
