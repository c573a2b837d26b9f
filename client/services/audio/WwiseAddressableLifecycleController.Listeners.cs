/*
 * Connects player, mission area, party and run events to the sound bank routine. Handlers load
 * nothing themselves: they raise flags that name the steps to run, then complete the source on
 * which the routine sleeps. The steps read the current state when they run, so several changes in
 * quick succession can be served by one pass.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;

namespace Trailvex.Client.Services;

// The changes that may call for other banks. Each handler sets its flags before it wakes the routine.
public partial class WwiseAddressableLifecycleController
{
    public void RegisterAllChangeListeners()
    {
        // Removing the handlers first makes repeated calls harmless; otherwise a second
        // registration would run each handler twice per event. Keep both lists in step when adding
        // an event.
        UnregisterAllChangeListeners();
        var (player, channel) = (PlayerController.Instance, DownstreamController.Instance);
        player.PlayerLevelRefreshed += OnPlayerLevelUpdated;
        player.EquippedChangeConfirmed += OnPlayerChangedEquippedGear;
        player.EquippedGearRefreshed += OnPlayerChangedEquippedGear;
        MissionAreasController.Instance.MissionAreasUpdated += OnMissionAreasListHasUpdated;
        channel.PartyMissionAreaChange += OnPartyMissionAreaChanged;
        channel.PartyStatus += OnPartyStatus;
        channel.PartyPlayerJoin += OnPartyPlayerJoined;
        channel.PlayerList += OnPlayerList;
        channel.PlayerJoin += OnPlayerJoin;
    }

    public void UnregisterAllChangeListeners()
    {
        var (player, channel) = (PlayerController.Instance, DownstreamController.Instance);
        player.PlayerLevelRefreshed -= OnPlayerLevelUpdated;
        player.EquippedChangeConfirmed -= OnPlayerChangedEquippedGear;
        player.EquippedGearRefreshed -= OnPlayerChangedEquippedGear;
        MissionAreasController.Instance.MissionAreasUpdated -= OnMissionAreasListHasUpdated;
        channel.PartyMissionAreaChange -= OnPartyMissionAreaChanged;
        channel.PartyStatus -= OnPartyStatus;
        channel.PartyPlayerJoin -= OnPartyPlayerJoined;
        channel.PlayerList -= OnPlayerList;
        channel.PlayerJoin -= OnPlayerJoin;
    }

    /// <summary>
    /// A missing player counts as remote, so a message without player details still triggers a
    /// check.
    /// </summary>
    private static bool IsRemote(BasePlayerDetail? player) => player == null || player.TitleId != AuthenticationManagementController.Instance.TitlePlayerId;

    private void OnPlayerLevelUpdated()
    {
        PlayerLevelHasUpdated = true;
        // A new level can also change which mission areas are available, so both steps run in the
        // pass that follows.
        MissionAreasListHasUpdated = true;
        WakeRoutine();
    }

    private void OnPlayerChangedEquippedGear()
    {
        PlayerGearHasBeenRefreshed = true;
        WakeRoutine();
    }

    /// <summary>
    /// The arguments are ignored because the step fetches the list of areas itself.
    /// </summary>
    private void OnMissionAreasListHasUpdated(List<MissionAreaScheduleEntry> areas, bool hasCurrentAreaExpired)
    {
        MissionAreasListHasUpdated = true;
        WakeRoutine();
    }

    private void OnPartyMissionAreaChanged(PartyMissionAreaChanged change)
    {
        PartyMissionAreaUpdated = true;
        WakeRoutine();
    }

    private void OnPartyStatus(PartyDetail party)
    {
        PartyMissionAreaUpdated = true;
        // Or-assignment keeps a flag that an earlier message raised and the routine has not
        // handled yet; plain assignment could erase it.
        RemotePlayerUpdated |= party.Players.Any(IsRemote);
        WakeRoutine();
    }

    private void OnPartyPlayerJoined(PartyPlayerJoinDetail join) => CheckForRemotePlayers(join.Player);
    private void OnPlayerList(PlayerListDetail list) => CheckForRemotePlayers(list.Players);
    private void OnPlayerJoin(PlayerJoinDetail join) => CheckForRemotePlayers(join.Player);

    private void CheckForRemotePlayers(params IEnumerable<BasePlayerDetail?> players)
    {
        // A list with just the local player needs no bank check, so the routine stays asleep.
        if (!players.Any(IsRemote))
            return;

        RemotePlayerUpdated = true;
        WakeRoutine();
    }

    /// <summary>
    /// Does nothing if the source has already completed. The flags, not the source, record what
    /// changed, so no handler's request is lost when wake-ups coincide.
    /// </summary>
    private void WakeRoutine() => SoundbankCheckTcs.TrySetResult();
}
