/*
 * Follows a group run through the server's status messages. Each one goes through the base class
 * for the clock and the group distance, then updates the target, the outcome and the distances of
 * the known players. The names for the first three places come last, because they are ranked by
 * the distances just written to Players. The handler is attached in the constructor and stays so
 * until OnRunEnded.
 */
namespace Trailvex.Client.Run;

/// <summary>A group run: everybody's distance counts towards one target.</summary>
public class ClassicActiveRun : MultiplayerActiveRun<RunStatusDetail>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClassicActiveRun));

    public ClassicActiveRun(string missionAreaId, Nickname nickname, bool isLocallySimulated, IMotionTracker speedometer)
        : base(missionAreaId, nickname, isLocallySimulated, speedometer) =>
        downstreamController.RunStatus += OnRunStatus;

    public override void OnRunEnded(ActiveRun run)
    {
        base.OnRunEnded(run);
        downstreamController.RunStatus -= OnRunStatus;
    }

    public override void OnRunStatus(RunStatusDetail detail)
    {
        base.OnRunStatus(detail);
        // Converted in the same way as the group distance in the base class, so that the two can
        // be compared.
        activeRunController.TargetDistance.Value = InPreferredUnit(detail.TargetDistance);
        activeRunController.PlayerCount.Value = detail.Players.Count;
        activeRunController.PlayersPlacement.Value = detail.GetPlayersPlacement(playerController.Id);
        activeRunController.Won.Value = detail.Won;
        activeRunController.Lost.Value = detail.Lost;
        // Nothing here sets the flag back: a later status with time left doesn't clear it.
        if (detail.TimeRemaining <= TimeSpan.Zero)
            RunEnded = true;

        foreach (var status in detail.Players)
        {
            if (Players.TryGetValue(status.TitleId ?? "", out var player))
                player.RunDistance = status.Distance;
            else
                log.Warn($"Player {status.TitleId} was updated, but they are not within the list of players!");
        }

        TellPlacements();
    }

    /// <summary>The player at that place, from 1; a short list repeats its last one.</summary>
    public PlayerDetail? GetPlayerFromPlacement(int placement, List<PlayerDetail> sortedPlayers) =>
        sortedPlayers.Count == 0 ? null : sortedPlayers[Math.Clamp(placement - 1, 0, sortedPlayers.Count - 1)];

    private void TellPlacements()
    {
        // The sort is stable, so players with equal distances keep the order in which Players
        // yields them.
        List<PlayerDetail> sorted = [.. Players.Values.OrderByDescending(player => player.RunDistance)];
        // Null only when there are no players, which is why the two later calls need no null
        // check.
        if (GetPlayerFromPlacement(1, sorted) is not { } first)
            return;

        Tell(first, activeRunController.FirstPlace_Adjective, activeRunController.FirstPlace_Noun);
        var second = GetPlayerFromPlacement(2, sorted)!;
        if (second.TitleId != first.TitleId)
            Tell(second, activeRunController.SecondPlace_Adjective, activeRunController.SecondPlace_Noun);
        // With two players, place 3 asks for index 2, which is clamped to 1 and gives the second
        // player again; the equal ids then skip the third place.
        var third = GetPlayerFromPlacement(3, sorted)!;
        if (third.TitleId != second.TitleId)
            Tell(third, activeRunController.ThirdPlace_Adjective, activeRunController.ThirdPlace_Noun);
    }

    private static void Tell(PlayerDetail player, StringReference adjective, StringReference noun)
    {
        adjective.Value = player.Nickname?.Adjective;
        noun.Value = player.Nickname?.Noun;
    }
}
