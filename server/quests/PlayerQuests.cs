/*
 * Keeps a player's unlocked quest lines in memory: loads them from the quest_lines table, adds
 * those that become due, passes player actions to them and writes changed ones back. The list is
 * sorted by content id, so whatever adds lines must sort again. HasChanges and Write both go by
 * each line's HasChanged flag, which is set from the start in a new line.
 */
namespace Trailvex.Server;

/// <summary>The quest lines that a player has unlocked.</summary>
public sealed class PlayerQuests : PlayerPart
{
    private readonly ServerPlayer player;
    private readonly List<PlayerQuestLine> lines;

    internal PlayerQuests(Sql sql, ServerPlayer player)
    {
        this.player = player;
        // Loading can itself change a line, when its content has gained quests since the last
        // save. HasChanges is then true before any action.
        lines = sql.Query("SELECT state FROM quest_lines WHERE player = $1", row => new PlayerQuestLine(player, row.GetString(0)), player.TitlePlayerId);
        Sort();
    }

    internal override bool HasChanges => lines.Exists(line => line.HasChanged);

    /// <summary>In the order of the content.</summary>
    public IReadOnlyList<PlayerQuestLine> Lines => lines;

    /// <summary>Unlocks the lines whose condition holds. An unlocked line stays unlocked.</summary>
    public void Unlock()
    {
        // The filter reads the list that is extended below, so its result is fixed with ToList
        // first.
        var added = player.World.Content.All<QuestLine>()
            .Where(content => !lines.Exists(line => line.TheQuestLineId == content.Id) && IsDue(content))
            .ToList();
        if (added.Count == 0)
            return;
        lines.AddRange(added.Select(content => new PlayerQuestLine(player, content)));
        Sort();
    }

    /// <exception cref="Refusal">The player has no such line.</exception>
    internal PlayerQuestLine Find(string? contextId) => lines.Find(line => line.ContextId == contextId) ?? throw Unknown();

    internal static Refusal Unknown() => new(PlayFabErrorCode.ContentNotFound, "Quest not found.");

    internal async FrameTask React(PlayerAction action)
    {
        // Done first, so that a line that has just become due reacts to this same action.
        Unlock();
        foreach (var line in lines.ToList()) // a reaction may grant rewards, to which the lines react in turn
            await line.React(action);
    }

    protected override void Write(Sql sql)
    {
        foreach (var line in lines.Where(line => line.HasChanged))
        {
            // The context id decides: a new line is inserted, while a known one has just its state
            // replaced.
            sql.Execute(
                """
                INSERT INTO quest_lines (context, player, content, state) VALUES ($1, $2, $3, $4)
                ON CONFLICT (context) DO UPDATE SET state = excluded.state
                """,
                line.ContextId, player.TitlePlayerId, line.TheQuestLineId, line.ToJson());
            // Cleared after the statement, so a line whose write throws stays marked.
            line.HasChanged = false;
        }
    }

    private bool IsDue(QuestLine content)
    {
        var decision = Tracelog.Current.StartDecision("Unlock condition:");
        var isDue = content.UnlockCondition.TestIn<IEternalPlayerContext>(player, decision);
        Tracelog.Current.EndDecision(decision);
        return isDue;
    }

    /// <summary>
    /// Ordinal comparison keeps the order independent of the server's culture.
    /// </summary>
    private void Sort() => lines.Sort((a, b) => string.CompareOrdinal(a.TheQuestLineId, b.TheQuestLineId));
}
