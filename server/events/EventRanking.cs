namespace Trailvex.Server;

/// <summary>How the players of a live event stand, in one window.</summary>
internal static class EventRanking
{
    /// <summary>The latest window that anybody has seen.</summary>
    public static DateTimeOffset? LatestWindow(Sql sql, string contentId) =>
        sql.First("SELECT max(window_start) FROM events WHERE content = $1", row => row.TimeOrNone(0), contentId);

    public static int CountParticipants(Sql sql, string contentId, DateTimeOffset window) =>
        (int)sql.Count("SELECT count(*) FROM events WHERE content = $1 AND window_start = $2 AND score > 0", contentId, window);

    /// <summary>Equal scores share a rank.</summary>
    public static int RankOf(Sql sql, string contentId, DateTimeOffset window, int score) =>
        1 + (int)sql.Count("SELECT count(*) FROM events WHERE content = $1 AND window_start = $2 AND score > $3", contentId, window, score);
}
