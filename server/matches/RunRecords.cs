namespace Trailvex.Server;

/// <summary>Records what each match has credited to its players, so that nothing is credited twice.</summary>
internal static class RunRecords
{
    /// <summary>The stored record of a player's run, without its rewards; null when there is none.</summary>
    public static GetRunRewardsResponse? Find(Sql sql, string player, string match) =>
        sql.First(
            "SELECT summary FROM match_players WHERE match = $1 AND player = $2",
            row => BaseJsonObject.FromJson<GetRunRewardsResponse>(row.GetString(0)),
            match,
            player);

    /// <summary>Credits the difference since the last settlement.</summary>
    /// <param name="call">The player's turn.</param>
    /// <param name="run">The run's totals as they are now.</param>
    /// <param name="completed">The player has seen the mission's end.</param>
    public static async FrameTask Credit(Call call, GetRunRewardsResponse run, bool completed)
    {
        var (player, match) = (call.Player, run.MatchId!);
        var before = Find(call.Sql, player.TitlePlayerId, match) ?? new();
        var wasCompleted = call.Sql.Count("SELECT completed FROM match_players WHERE match = $1 AND player = $2", match, player.TitlePlayerId) > 0;
        if (completed && !wasCompleted)
            await Complete(player);

        await player.AddRunDistance(new DistanceValue(run.TotalDistanceKm - before.TotalDistanceKm));
        if (run.EnemiesDefeated - before.EnemiesDefeated is > 0 and var defeated)
        {
            player.AddStatistic(BuiltInStatistic.EnemiesDefeated, defeated);
            await player.CountEnemiesOnCollectible(defeated);
        }

        call.Sql.Execute(
            """
            INSERT INTO match_players (match, player, summary, completed, time) VALUES ($1, $2, $3, $4, $5)
            ON CONFLICT (match, player) DO UPDATE SET summary = excluded.summary, completed = excluded.completed, time = excluded.time
            """,
            match, player.TitlePlayerId, BaseJsonObject.ToJson(run), completed || wasCompleted, call.Now);
    }

    private static FrameTask Complete(ServerPlayer player)
    {
        player.AddStatistic(BuiltInStatistic.MissionsCompleted, 1);
        if (player.Account.BaselinePace > 0)
            player.AddStatistic(BuiltInStatistic.BaselinePace, player.Account.BaselinePace);
        EventParameters.CurrentGear = player.EquippedGear is { Item: Gear gear } ? new GearValue(gear) : null;
        return player.OnMissionCompleted();
    }
}
