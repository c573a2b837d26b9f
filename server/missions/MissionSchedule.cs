namespace Trailvex.Server;

/// <summary>Which mission areas are on offer: one in each slot, changing in turn.</summary>
public sealed class MissionSchedule(ServerWorld world)
{
    /// <summary>How long an area can still be entered after it has rotated out.</summary>
    private static readonly TimeSpan grace = TimeSpan.FromMinutes(10);

    private readonly Lock gate = new();
    private Dictionary<string, Turn>? turns;

    public MissionAreaSchedule Current() => new()
    {
        CurrentMissionAreas = [.. Turns().Select(turn => new MissionAreaScheduleEntry
        {
            MissionAreaScheduleSlotId = turn.Key,
            MissionAreaId = turn.Value.Area,
            NextRefreshTimeUtc = turn.Value.Ends,
        })],
    };

    /// <summary>Whether a player of that level may run there now.</summary>
    public bool IsOpen(MissionArea area, int playerLevel) =>
        area.Enabled && area.RequiredPlayerLevel <= playerLevel && Turns().Values.Any(turn =>
            turn.Area == area.Id || (turn.PreviousArea == area.Id && world.Now - turn.Starts < grace));

    /// <summary>The first area on offer that a player of that level may run in.</summary>
    public MissionArea? FirstFor(int playerLevel) =>
        Turns().Values.Select(turn => world.Content.Get<MissionArea>(turn.Area)!).FirstOrDefault(area => IsOpen(area, playerLevel));

    private Dictionary<string, Turn> Turns()
    {
        lock (gate)
        {
            turns ??= Load();
            if (turns.Count == 0 || !turns.Values.All(turn => turn.Covers(world.Now)))
                turns = world.Database.Write(sql => Advance(sql, turns));
            return turns;
        }
    }

    private Dictionary<string, Turn> Load()
    {
        var stored = world.Database.Read(sql => sql.Query(
            "SELECT slot, area, previous_area, starts, ends FROM mission_slots",
            row => (Slot: row.GetString(0), Turn: new Turn(row.GetString(1), row.Text(2), row.Time(3), row.Time(4)))));
        return stored
            .Where(entry => world.Content.Get<MissionAreaScheduleSlot>(entry.Slot) is { Enabled: true }
                && world.Content.Get<MissionArea>(entry.Turn.Area) is { Enabled: true })
            .ToDictionary(entry => entry.Slot, entry => entry.Turn);
    }

    /// <summary>Brings the rotations up to date. Missed ones are skipped, so each end time is in the future.</summary>
    private Dictionary<string, Turn> Advance(Sql sql, Dictionary<string, Turn> before)
    {
        var now = world.Now;
        var next = new Dictionary<string, Turn>(before);
        foreach (var slot in world.Content.All<MissionAreaScheduleSlot>().Where(slot => slot.Enabled).OrderBy(slot => slot.Id, StringComparer.Ordinal))
        {
            var turn = next.GetValueOrDefault(slot.Id);
            while (turn?.Covers(now) != true)
            {
                var area = Draw(slot, turn?.Area, next);
                var starts = turn?.Ends <= now ? turn.Ends : now;
                var shift = turn is null ? slot.StaggerOffset : TimeSpan.Zero;
                turn = new Turn(area.Id, turn?.Area, starts, starts + shift + (area.RefreshTime ?? slot.RefreshTime));
                next[slot.Id] = turn;
            }
            sql.Execute(
                "INSERT OR REPLACE INTO mission_slots (slot, area, previous_area, starts, ends) VALUES ($1, $2, $3, $4, $5)",
                slot.Id, turn.Area, turn.PreviousArea, turn.Starts, turn.Ends);
        }
        return next;
    }

    /// <summary>Picks an area by weight, avoiding the previous one and those in other slots where possible.</summary>
    private static MissionArea Draw(MissionAreaScheduleSlot slot, string? previous, Dictionary<string, Turn> shown)
    {
        var enabled = slot.MissionAreas.Where(entry => entry.MissionArea is { Enabled: true }).ToList();
        var free = enabled.Where(entry => !shown.Any(turn => turn.Key != slot.Id && turn.Value.Area == entry.MissionArea!.Id)).ToList();
        var fresh = free.Where(entry => entry.MissionArea!.Id != previous).ToList();
        var choice = fresh.Count > 0 ? fresh : free.Count > 0 ? free : enabled;
        return choice.WeightedRandomElement(entry => entry.Weight).MissionArea!;
    }

    private sealed record Turn(string Area, string? PreviousArea, DateTimeOffset Starts, DateTimeOffset Ends)
    {
        /// <summary>Also false for a turn that was drawn while the clock was ahead.</summary>
        public bool Covers(DateTimeOffset time) => Starts <= time && time < Ends;
    }
}
