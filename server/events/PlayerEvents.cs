namespace Trailvex.Server;

/// <summary>The live events that a player has seen and that have not expired.</summary>
public sealed class PlayerEvents : PlayerPart
{
    private static readonly TimeSpan keptFor = TimeSpan.FromDays(60);

    /// <summary>Between two windows of a recurring event. The next one opens early by this time, or a player who asks in between would get no event.</summary>
    private static readonly TimeSpan betweenWindows = TimeSpan.FromSeconds(1);

    private readonly ServerPlayer player;
    private readonly List<PlayerEvent> events;

    internal PlayerEvents(Sql sql, ServerPlayer player)
    {
        this.player = player;
        events = sql.Query(
            "SELECT state FROM events WHERE player = $1 AND disappears >= $2",
            row => PlayerEvent.FromJson(row.GetString(0), player),
            player.TitlePlayerId, player.World.Now);
    }

    internal override bool HasChanges => events.Exists(gameEvent => gameEvent.HasChanged);

    /// <summary>
    /// One instance of each event: the open window, or the latest one whose rewards can still be claimed. A window that was opened while the clock
    /// was ahead has to wait for its time.
    /// </summary>
    public IEnumerable<PlayerEvent> Current => events
        .Where(gameEvent => gameEvent.StartTimeUtc <= player.World.Now + betweenWindows && gameEvent.DisappearTimeUtc >= player.World.Now)
        .GroupBy(gameEvent => gameEvent.ContentId)
        .Select(same => same.MaxBy(gameEvent => gameEvent.StartTimeUtc)!)
        .OrderBy(gameEvent => gameEvent.ContentId, StringComparer.Ordinal);

    /// <summary>Opens every event whose window has begun since the player was seen last.</summary>
    public async FrameTask OpenDue()
    {
        var soon = player.World.Now + betweenWindows;
        foreach (var content in player.World.Content.All<GameEvent>())
        {
            var schedule = content.GetSchedule(player.World.Options.Environment);
            if (schedule.GetNearestStartAndEndTime(soon, includeVisibleOnly: false) is not { } window || window.StartTime > soon
                || events.Exists(known => known.ContentId == content.Id && known.StartTimeUtc == window.StartTime))
                continue;
            var opened = new PlayerEvent
            {
                Owner = player,
                ContextId = Guid.NewGuid().ToString(),
                ContentId = content.Id,
                StartTimeUtc = window.StartTime,
                EndTimeUtc = window.EndTime,
                DisappearTimeUtc = window.EndTime + schedule.DisappearTime,
                ScoredAt = player.World.Now,
            };
            events.Add(opened);
            await opened.Begin();
        }
    }

    /// <exception cref="Refusal">The player has no such event any more.</exception>
    public PlayerEvent Find(string? contextId) =>
        events.Find(gameEvent => gameEvent.ContextId == contextId && gameEvent.DisappearTimeUtc >= player.World.Now)
        ?? throw new Refusal(PlayFabErrorCode.ContentNotFound, "Event not found.");

    internal async FrameTask React(PlayerAction action)
    {
        await OpenDue();
        foreach (var gameEvent in Current.Where(gameEvent => gameEvent.IsOpen).ToList())
            await gameEvent.React(action);
    }

    protected override void Write(Sql sql)
    {
        sql.Execute("DELETE FROM events WHERE player = $1 AND disappears < $2", player.TitlePlayerId, player.World.Now - keptFor);
        foreach (var gameEvent in events.Where(gameEvent => gameEvent.HasChanged))
        {
            sql.Execute(
                """
                INSERT INTO events (context, player, content, window_start, disappears, score, scored, state) VALUES ($1, $2, $3, $4, $5, $6, $7, $8)
                ON CONFLICT (context) DO UPDATE SET score = excluded.score, scored = excluded.scored, state = excluded.state
                """,
                gameEvent.ContextId, player.TitlePlayerId, gameEvent.ContentId, gameEvent.StartTimeUtc, gameEvent.DisappearTimeUtc,
                gameEvent.Score, gameEvent.ScoredAt, BaseJsonObject.ToJson(gameEvent));
            gameEvent.HasChanged = false;
        }
    }
}
