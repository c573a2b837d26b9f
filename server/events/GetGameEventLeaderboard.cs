/*
 * Builds the ranking of one event for its latest window, as the caller sees it. Everything but the
 * check for a running event happens in one database read: it finds the window, takes the best
 * entries, adds the caller's own if it is missing, and then fills in ranks and relationships.
 * ReadEntry turns the rows of both queries into entries.
 */
using Microsoft.Data.Sqlite;

namespace Trailvex.Server;

internal sealed class GetGameEventLeaderboard()
    : PlayerFunction<GetGameEventLeaderboardRequest, GetGameEventLeaderboardResponse>(GameEventFunctions.GetGameEventLeaderboard)
{
    /// <summary>
    /// The caller's own entry may come on top, so an answer holds up to 101 entries.
    /// </summary>
    private const int Places = 100;

    public override FrameTask<GetGameEventLeaderboardResponse> Run(Call call, GetGameEventLeaderboardRequest request)
    {
        var (content, caller) = (request.GameEventId!, call.Player.TitlePlayerId);
        // Only matters for a caller whose score is still 0: the entry is shown while the event is
        // open and left out afterwards.
        var isRunning = call.Player.Events.Current.Any(gameEvent => gameEvent.ContentId == content && gameEvent.IsOpen);
        return FrameTask<GetGameEventLeaderboardResponse>.FromResult(call.World.Database.Read(sql =>
        {
            // The list, the caller's row, the ranks and the count all use this one window, so that
            // they agree.
            var window = EventRanking.LatestWindow(sql, content, call.Now)
                ?? throw new Refusal(PlayFabErrorCode.LeaderboardVersionNotAvailable, "The event has not begun yet.");
            var entries = sql.Query(
                """
                SELECT player, name, score, context FROM events JOIN accounts USING (player)
                WHERE content = $1 AND window_start = $2 AND score > 0 ORDER BY score DESC, scored LIMIT $3
                """,
                ReadEntry, content, window, Places);
            // Unlike the list, this has no score condition. It also supplies the context id of the
            // answer, even when the caller's entry is not added.
            var own = sql.First(
                "SELECT player, name, score, context FROM events JOIN accounts USING (player) WHERE content = $1 AND window_start = $2 AND player = $3",
                ReadEntry, content, window, caller);
            // A rank without score earns no reward, so after the end it would promise a claim that is refused.
            if (own.Entry is not null && (own.Entry.Score > 0 || isRunning) && !entries.Exists(entry => entry.Entry.TitlePlayerId == caller))
                entries.Add(own);

            // Ranks come from the score and not from the place in the list, so the caller's entry
            // gets its true rank although it is appended last, and equal scores share a rank.
            foreach (var (entry, _) in entries)
            {
                entry.Rank = EventRanking.RankOf(sql, content, window, entry.Score);
                var relation = new PlayerPair(sql, caller, entry.TitlePlayerId).SeenBy(caller);
                (entry.RelationshipType, entry.TheyStartedRelationship) = (relation.Type, relation.IsStartedByOther);
            }
            return new GetGameEventLeaderboardResponse
            {
                GameEventId = content,
                EventContextId = own.Context,
                TotalParticipantCount = EventRanking.CountParticipants(sql, content, window),
                LeaderboardEntries = entries.ConvertAll(entry => entry.Entry),
            };
        }));
    }

    /// <summary>
    /// Reads columns by position, so both queries must select player, name, score and context in
    /// this order.
    /// </summary>
    private static (GameEventLeaderboardEntryDetail Entry, string Context) ReadEntry(SqliteDataReader row) =>
        (new() { TitlePlayerId = row.GetString(0), DisplayName = row.Text(1), Score = row.GetInt32(2) }, row.GetString(3));
}
