namespace Trailvex.Server;

/// <summary>The leaderboard of a live event for one window of its schedule.</summary>
internal static class EventRanking
{
    /// <summary>The start of the latest window that has begun for any player; null when there is none.</summary>
    public static DateTimeOffset? LatestWindow(Sql sql, string contentId, DateTimeOffset now) =>
        sql.First("SELECT max(window_start) FROM events WHERE content = $1 AND window_start <= $2", row => row.TimeOrNone(0), contentId, now);

    public static int CountParticipants(Sql sql, string contentId, DateTimeOffset window) =>
        (int)sql.Count("SELECT count(*) FROM events WHERE content = $1 AND window_start = $2 AND score > 0", contentId, window);

    /// <summary>Equal scores share a rank.</summary>
    public static int RankOf(Sql sql, string contentId, DateTimeOffset window, int score) =>
        1 + (int)sql.Count("SELECT count(*) FROM events WHERE content = $1 AND window_start = $2 AND score > $3", contentId, window, score);

    /// <summary>Whether the event has ended and the player's place lies within the reward's bounds. A player without score has no place.</summary>
    public static async FrameTask<bool> HasEarned(ServerPlayer player, PlayerEvent gameEvent, GameEventRankedRewardEntry entry)
    {
        if (player.World.Now <= gameEvent.EndTimeUtc || gameEvent.Score == 0)
            return false;
        var (rank, participants) = player.World.Database.Read(sql => (
            RankOf(sql, gameEvent.ContentId, gameEvent.StartTimeUtc, gameEvent.Score),
            CountParticipants(sql, gameEvent.ContentId, gameEvent.StartTimeUtc)));
        var place = entry.TypeOfRanking == RankingType.Placement ? rank : 100d * rank / participants;
        return (entry.MinRanking is null || place >= ((INumericValue)(await entry.MinRanking.ProvideValueAsync(gameEvent))!).AsDouble())
            && (entry.MaxRanking is null || place <= ((INumericValue)(await entry.MaxRanking.ProvideValueAsync(gameEvent))!).AsDouble());
    }
}
