using log4net;

namespace Trailvex.Server;

/// <summary>Who is logged in. A player has one session at a time.</summary>
public sealed class SessionStore(ServerWorld world)
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SessionStore));

    private static readonly TimeSpan unusedFor = TimeSpan.FromHours(24);
    private static readonly TimeSpan longestFor = TimeSpan.FromDays(30);
    private static readonly TimeSpan betweenWrites = TimeSpan.FromMinutes(1);

    /// <summary>A running client makes a call at least once a minute, and one call a minute is written down.</summary>
    private static readonly TimeSpan activeFor = TimeSpan.FromMinutes(2);

    /// <summary>Validates a ticket and returns its player.</summary>
    /// <exception cref="Refusal">There is no ticket, it is not valid any more, or the player is banned.</exception>
    public string Check(string? ticket)
    {
        if (string.IsNullOrEmpty(ticket))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Missing session ticket");

        var now = world.Now;
        var hash = Secrets.Hash(ticket);
        var (player, started, lastUsed, bannedUntil) = world.Database.Read(sql => sql.First(
            "SELECT player, started, last_used, banned_until FROM sessions JOIN accounts USING (player) WHERE ticket = $1",
            row => (row.GetString(0), row.Time(1), row.Time(2), row.TimeOrNone(3)),
            hash));
        if (player is null || now - lastUsed >= unusedFor || now - started >= longestFor)
            throw Invalid();
        if (bannedUntil > now)
            throw Banned();

        // A game that was left open overnight. Each of the day's first calls waits for it, and the first of them does it.
        if (lastUsed.UtcDateTime.Date < now.UtcDateTime.Date)
            world.Players.Tell(player, call => MarkUsed(call.Sql) ? call.Player.OnPlayerLogin() : FrameTask.CompletedTask).Forget();
        else if (now - lastUsed >= betweenWrites)
            NoteUse();
        return player;

        // Calls that only read still work while the database can't be written.
        void NoteUse()
        {
            try
            {
                world.Database.Write(MarkUsed);
            }
            catch (Exception error) when (Database.IsOutage(error))
            {
                log.Error("The last use of a session could not be written.", error);
            }
        }

        bool MarkUsed(Sql sql) => sql.Execute("UPDATE sessions SET last_used = $3 WHERE ticket = $1 AND last_used = $2", hash, lastUsed, now) > 0;
    }

    /// <summary>Some requests repeat the ticket: it must be the caller's own.</summary>
    public void CheckOwn(string? ticket, string caller)
    {
        if (Check(ticket) != caller)
            throw Invalid();
    }

    /// <summary>Logs a player in, which ends the earlier session.</summary>
    /// <exception cref="Refusal">The player is banned.</exception>
    public string Start(string titlePlayerId)
    {
        var now = world.Now;
        var ticket = Secrets.NewToken();
        world.Database.Write(sql =>
        {
            if (sql.First("SELECT banned_until FROM accounts WHERE player = $1", row => row.TimeOrNone(0), titlePlayerId) > now)
                throw Banned();
            sql.Execute("DELETE FROM sessions WHERE player = $1", titlePlayerId);
            return sql.Execute(
                "INSERT INTO sessions (ticket, player, started, last_used) VALUES ($1, $2, $3, $3)", Secrets.Hash(ticket), titlePlayerId, now);
        });
        world.Realtime.EndSession(titlePlayerId);
        return ticket;
    }

    public void End(string titlePlayerId)
    {
        world.Database.Write(sql => sql.Execute("DELETE FROM sessions WHERE player = $1", titlePlayerId));
        world.Realtime.EndSession(titlePlayerId);
    }

    /// <summary>Whether the player has made a call within <see cref="activeFor"/>.</summary>
    public bool IsActive(string titlePlayerId) =>
        world.Database.Read(sql => sql.Count("SELECT COUNT(*) FROM sessions WHERE player = $1 AND last_used > $2", titlePlayerId, world.Now - activeFor)) > 0;

    private static Refusal Invalid() => new(PlayFabErrorCode.InvalidSessionTicket, "Invalid session ticket");

    private static Refusal Banned() => new(PlayFabErrorCode.AccountBanned, "The player is banned.");
}
