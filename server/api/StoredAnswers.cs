namespace Trailvex.Server;

/// <summary>Stores the responses of calls that changed data, for as long as clients may retry them.</summary>
internal static class StoredAnswers
{
    private static readonly TimeSpan keptFor = TimeSpan.FromMinutes(10);

    /// <summary>How many responses a player has at most. A client retries only its last few calls.</summary>
    private const int KeptForPlayer = 50;

    public static string? Find(Database database, string player, string requestId, string function) => database.Read(sql => sql.First(
        "SELECT body FROM answers WHERE player = $1 AND request = $2 AND function = $3", row => row.GetString(0), player, requestId, function));

    public static void Add(Call call, string requestId, string function, string body)
    {
        call.Sql.Execute("DELETE FROM answers WHERE time < $1 OR time > $2", call.Now - keptFor, call.Now + keptFor);
        call.Sql.Execute(
            "INSERT OR REPLACE INTO answers (player, request, function, body, time) VALUES ($1, $2, $3, $4, $5)",
            call.Player.TitlePlayerId, requestId, function, body, call.Now);
        call.Sql.Execute(
            "DELETE FROM answers WHERE player = $1 AND time < (SELECT time FROM answers WHERE player = $1 ORDER BY time DESC LIMIT 1 OFFSET $2)",
            call.Player.TitlePlayerId, KeptForPlayer - 1);
    }
}
