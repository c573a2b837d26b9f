using System.Collections.Concurrent;

namespace Trailvex.Server;

/// <summary>
/// Who is logged in. A player has one session at a time. Sessions are cached, because reading them from the database with each call would cost the
/// service 8 % more processor time.
/// </summary>
public sealed class SessionStore(ServerWorld world)
{
    private static readonly TimeSpan unusedFor = TimeSpan.FromHours(24);
    private static readonly TimeSpan longestFor = TimeSpan.FromDays(30);
    private static readonly TimeSpan betweenLooks = TimeSpan.FromMinutes(1);

    /// <summary>A running client makes a call at least once a minute.</summary>
    private static readonly TimeSpan activeFor = TimeSpan.FromMinutes(2);

    /// <summary>An unused session is evicted from memory after this time. The database still has it.</summary>
    private static readonly TimeSpan keptFor = TimeSpan.FromMinutes(10);

    private static readonly TimeSpan writeDelay = TimeSpan.FromSeconds(5);

    /// <summary>The last-use times of tickets that are not yet written to the database.</summary>
    private readonly ConcurrentDictionary<string, DateTimeOffset> used = [];

    private readonly ConcurrentDictionary<string, Session> sessions = [];
    private readonly ConcurrentDictionary<string, Session> latest = [];
    private readonly Interval sweeps = new(keptFor);

    /// <summary>Guards adding and removing sessions, so that a concurrent load can't revive an ended one.</summary>
    private readonly Lock gate = new();

    private bool isWriteDue;

    internal int CountInMemory => Math.Max(sessions.Count, latest.Count);

    /// <summary>Validates a ticket and returns its player.</summary>
    /// <exception cref="Refusal">There is no ticket, it is not valid any more, or the player is banned.</exception>
    public string Check(string? ticket)
    {
        if (string.IsNullOrEmpty(ticket))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Missing session ticket");

        var hash = Secrets.Hash(ticket);
        var now = world.Now;
        Sweep(now);
        var session = sessions.GetValueOrDefault(hash) ?? Load(hash);
        if (session is null || now - session.LastUsed >= unusedFor || now - session.Started >= longestFor)
        {
            sessions.TryRemove(hash, out _);
            throw Invalid();
        }
        if (now - session.LookedAt >= betweenLooks)
            Look(session, now);
        if (session.LastUsed.UtcDateTime.Date < now.UtcDateTime.Date)
            world.Players.Tell(session.Player, call => call.Player.OnPlayerLogin()).Forget(); // a game that was left open overnight
        session.LastUsed = now;
        return session.BannedUntil > now ? throw Banned() : session.Player;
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
        var hash = Secrets.Hash(ticket);
        var bannedUntil = world.Database.Write(sql =>
        {
            var ban = BanOf(sql, titlePlayerId);
            if (ban > now)
                throw Banned();
            sql.Execute("DELETE FROM sessions WHERE player = $1", titlePlayerId);
            sql.Execute("INSERT INTO sessions (ticket, player, started, last_used) VALUES ($1, $2, $3, $3)", hash, titlePlayerId, now);
            return ban;
        });
        Sweep(now);
        Forget(titlePlayerId);
        Add(new Session(hash, titlePlayerId, now) { LastUsed = now, LookedAt = now, BannedUntil = bannedUntil });
        return ticket;
    }

    public void End(string titlePlayerId)
    {
        world.Database.Write(sql => sql.Execute("DELETE FROM sessions WHERE player = $1", titlePlayerId));
        Forget(titlePlayerId);
    }

    /// <summary>Whether the player has made a call within <see cref="activeFor"/>.</summary>
    public bool IsActive(string titlePlayerId) => latest.TryGetValue(titlePlayerId, out var session) && world.Now - session.LastUsed < activeFor;

    private void Forget(string titlePlayerId)
    {
        RemoveFromMemory(titlePlayerId);
        world.Realtime.EndSession(titlePlayerId);
    }

    private void RemoveFromMemory(string titlePlayerId)
    {
        lock (gate)
            if (latest.TryRemove(titlePlayerId, out var session))
                sessions.TryRemove(session.Ticket, out _);
    }

    private Session Add(Session session)
    {
        lock (gate)
        {
            if (latest.GetValueOrDefault(session.Player)?.Ticket != session.Ticket)
                RemoveFromMemory(session.Player);
            return latest[session.Player] = sessions.GetOrAdd(session.Ticket, session);
        }
    }

    private Session? Load(string hash)
    {
        lock (gate)
        {
            var session = world.Database.Read(sql => sql.First(
                "SELECT player, started, last_used FROM sessions WHERE ticket = $1",
                row => new Session(hash, row.GetString(0), row.Time(1)) { LastUsed = row.Time(2) },
                hash));
            return session is null ? null : Add(session);
        }
    }

    private void Sweep(DateTimeOffset now)
    {
        if (!sweeps.IsDue(now))
            return;
        lock (gate)
            foreach (var session in latest.Values.Where(session => now - session.LastUsed >= keptFor && !used.ContainsKey(session.Ticket)))
                RemoveFromMemory(session.Player);
    }

    /// <summary>Re-reads the ban, which an operator sets in the database, and queues the ticket's last use for writing.</summary>
    private void Look(Session session, DateTimeOffset now)
    {
        session.LookedAt = now;
        session.BannedUntil = world.Database.Read(sql => BanOf(sql, session.Player));
        used[session.Ticket] = now;
        if (!Interlocked.Exchange(ref isWriteDue, true))
            WriteUses().Forget();
    }

    /// <summary>Writes the last-use times in one transaction: one for each player would block other writers.</summary>
    private async Task WriteUses()
    {
        await Task.Delay(writeDelay, world.Time).ConfigureAwait(false);
        Volatile.Write(ref isWriteDue, false);
        if (world.Stopping.IsCancellationRequested)
            return;
        world.Database.Write(sql =>
        {
            foreach (var ticket in used.Keys)
                if (used.TryRemove(ticket, out var time))
                    sql.Execute("UPDATE sessions SET last_used = $2 WHERE ticket = $1", ticket, time);
            return true;
        });
    }

    private static DateTimeOffset? BanOf(Sql sql, string titlePlayerId) =>
        sql.First("SELECT banned_until FROM accounts WHERE player = $1", row => row.TimeOrNone(0), titlePlayerId);

    private static Refusal Invalid() => new(PlayFabErrorCode.InvalidSessionTicket, "Invalid session ticket");

    private static Refusal Banned() => new(PlayFabErrorCode.AccountBanned, "The player is banned.");

    private sealed class Session(string ticket, string player, DateTimeOffset started)
    {
        /// <summary>The hash of the ticket.</summary>
        public string Ticket { get; } = ticket;
        public string Player { get; } = player;
        public DateTimeOffset Started { get; } = started;
        public DateTimeOffset LastUsed { get; set; }
        public DateTimeOffset LookedAt { get; set; }
        public DateTimeOffset? BannedUntil { get; set; }
    }
}
