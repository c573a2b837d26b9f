/*
 * Keeps the roster of a run with other players and maps the remote ones to a fixed array of
 * variable slots on the run controller. List, join and leave messages all end in Add or Remove,
 * which keep Players, RemotePlayers and the slots in step. Players includes the local player,
 * RemotePlayers doesn't. A remote player without a slot waits in RemotePlayers until ReleasePlace
 * finds a free one. Derived classes attach OnRunStatus to the status event of their own message
 * type, and OnRunEnded must run to detach the handlers and empty the slots.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>The logger that all runs with other players share.</summary>
internal static class MultiplayerActiveRun
{
    /// <summary>
    /// Kept outside the generic class, where a static field would exist once for each T.
    /// </summary>
    public static readonly ILog Log = LogManager.GetLogger(nameof(MultiplayerActiveRun));
}

/// <summary>A run with other players. A player without a free slot in the run's variables gets one when somebody leaves.</summary>
public class MultiplayerActiveRun<T> : ActiveRun where T : BaseRunStatusDetail
{
    public MultiplayerActiveRun(string missionAreaId, Nickname nickname, bool isLocallySimulated, IMotionTracker speedometer)
        : base(missionAreaId, isLocallySimulated, speedometer)
    {
        downstreamController.PlayerList += OnPlayerList;
        downstreamController.PlayerJoin += OnPlayerJoin;
        downstreamController.PlayerLeave += OnPlayerLeave;

        activeRunController.Local_Adjective.Value = nickname.Adjective;
        activeRunController.Local_Noun.Value = nickname.Noun;
    }

    /// <summary>The server's clock replaces the phone's.</summary>
    public virtual void OnRunStatus(T detail)
    {
        TimeElapsed = detail.TimeElapsed;
        RunLength = detail.RunLength;
        activeRunController.GroupDistance.Value = InPreferredUnit(detail.GroupDistance);
        activeRunController.TimeElapsed.Value = (float)TimeElapsed.TotalSeconds;
    }

    /// <summary>Also arrives after a reconnect, and lacks those who have left meanwhile.</summary>
    public virtual void OnPlayerList(PlayerListDetail detail)
    {
        // Those who left go first, so that their slots are free for newcomers. The ids are copied
        // to a list because Remove changes RemotePlayers during the loop. With A and B known and a
        // list of B and C, A is removed before C is added.
        foreach (var id in RemotePlayers.Keys.Except(detail.Players.Select(player => player.TitleId!)).ToList())
            Remove(id);
        foreach (var player in detail.Players)
            Add(player);
        MultiplayerActiveRun.Log.Info($"Received the initial {Players.Count} players from startup");
    }

    public virtual void OnPlayerJoin(PlayerJoinDetail detail)
    {
        var player = detail.Player!;
        activeRunController.Joined_Adjective.Value = player.Nickname?.Adjective;
        activeRunController.Joined_Noun.Value = player.Nickname?.Noun;
        Add(player);
        MultiplayerActiveRun.Log.Info($"Player {player.DisplayName} joined! (Bot player: {player.IsBot})");
    }

    public virtual void OnPlayerLeave(PlayerLeaveDetail detail)
    {
        var player = detail.Player!;
        // The local player holds no slot and stays in Players.
        if (!IsLocal(player.TitleId))
            Remove(player.TitleId!);
        MultiplayerActiveRun.Log.Info($"Player {player.DisplayName} left the match.");
    }

    public override void OnRunEnded(ActiveRun run)
    {
        base.OnRunEnded(run);
        downstreamController.PlayerList -= OnPlayerList;
        downstreamController.PlayerJoin -= OnPlayerJoin;
        downstreamController.PlayerLeave -= OnPlayerLeave;
        // The slots belong to the controller, not to this run; if left filled, they would look
        // taken to the next one.
        foreach (var place in activeRunController.RemotePlayers)
            place.Clear();
    }

    protected bool IsLocal(string? titleId) => titleId == playerController.Id;

    /// <summary>The variables of a remote player; null when the player has no slot.</summary>
    protected RemotePlayerVariables? FindPlace(string? titleId)
    {
        foreach (var place in activeRunController.RemotePlayers)
            if (place.Remote_ID.Value == titleId)
                return place;
        return null;
    }

    /// <summary>
    /// The gauge serves only to convert the distance, so its time is zero and its speed is not
    /// used.
    /// </summary>
    protected static float InPreferredUnit(float kilometers) => (float)new DistanceGauge(new DistanceValue(kilometers), 0).DistancePreferred;

    private void Add(PlayerDetail player)
    {
        // An id that is already known gets the new entry in place of the old one, so a repeated
        // list or join adds no duplicate.
        Players[player.TitleId!] = player;
        if (IsLocal(player.TitleId))
            return;

        RemotePlayers[player.TitleId!] = player;
        // Looking for the player's own slot before a free one keeps a player from taking up two.
        var place = FindPlace(player.TitleId);
        if (place != null)
            MultiplayerActiveRun.Log.Debug("Remote player already exists in variables. Updating existing variables.");
        else
            place = FreePlace();

        if (place != null)
            place.Fill(player);
        else
            MultiplayerActiveRun.Log.Warn(
                "Trying to add a player but there are no empty variables to set them to! They will be assigned variables when some become available.");
    }

    private void Remove(string titleId)
    {
        // Both entries must be gone before the slot is released, or ReleasePlace could hand it
        // straight back to the player who left.
        Players.Remove(titleId);
        RemotePlayers.Remove(titleId);
        ReleasePlace(titleId);
    }

    private void ReleasePlace(string titleId)
    {
        if (FindPlace(titleId) is { } left)
            left.Clear();
        else
            MultiplayerActiveRun.Log.Warn("Trying to remove a player but they seem to have never been set up!");

        // Hands free slots to waiting players. If A and B hold the only two slots and C waits, A's
        // leaving frees one: B is passed over, C fills it, and the loop stops when it next finds
        // none free.
        foreach (var (id, waiting) in RemotePlayers)
        {
            if (FreePlace() is not { } free)
                return;
            if (FindPlace(id) == null)
                free.Fill(waiting);
        }
    }

    /// <summary>
    /// The first free slot in array order, or null when all are taken.
    /// </summary>
    private RemotePlayerVariables? FreePlace() => Array.Find(activeRunController.RemotePlayers, place => place.IsFree);
}
