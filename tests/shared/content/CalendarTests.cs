/*
 * Steps a clock through the authored schedules and checks which events are open at each moment.
 * Every test gets its own host, set to the start time, and the registered content, and both are
 * released in reverse order. IsOpen answers for one event and one moment; the slot test reads the
 * mission areas' rotation settings directly.
 */
namespace OskelShared.Tests;

/// <summary>Which events and missions are open, at every hour of three years.</summary>
public sealed class CalendarTests : IDisposable
{
    private static readonly DateTimeOffset start = new(2026, 12, 28, 0, 0, 0, TimeSpan.Zero);
    private static readonly string[] everyday = ["LightsAlongTheRoad", "KitRoomCalendar", "Steps", "Pulses"];

    private readonly TestHost host = new() { UtcNow = start };
    private readonly TestContent content = GameContent.Register();

    public void Dispose()
    {
        content.Dispose();
        host.Dispose();
    }

    [Fact]
    public void There_is_always_one_listed_event_and_every_daily_one()
    {
        var events = content.GetAllOfType<GameEvent>();
        var problems = new List<string>();

        // Sampling at half past keeps the checks away from windows that open or close on the hour.
        for (var now = start.AddMinutes(30); now < start.AddYears(3); now = now.AddHours(1))
        {
            // Cuts off the seven characters of "events/", so that the names match the lists used
            // here.
            var open = events.Where(gameEvent => IsOpen(gameEvent, now)).Select(gameEvent => gameEvent.AssetId[7..]).ToHashSet();
            // The two flags are equal when both events are open or neither is, so this demands
            // exactly one of them.
            if (open.Contains("MothTide") == open.Contains("WheelWeek") || everyday.Any(name => !open.Contains(name)))
                problems.Add($"{now:u}: {string.Join(", ", open)}");
        }

        Problems.AssertNone(problems);
    }

    [Fact]
    public void The_hedgerow_is_planted_in_the_first_half_of_each_month()
    {
        var hedgerow = GameContent.Store.Get<GameEvent>("events/PlantAHedgerow");

        // Noon of each day is sampled: the 14th must still be open and the 15th closed.
        for (var now = start.AddHours(12); now < start.AddYears(3); now = now.AddDays(1))
            Assert.Equal(now.Day <= 14, IsOpen(hedgerow, now));
    }

    [Fact]
    public void Every_slot_has_areas_that_take_turns_and_the_first_is_for_everybody()
    {
        var slots = content.GetAllOfType<MissionAreaScheduleSlot>();

        Assert.Equal(4, slots.Count);
        Assert.All(slots, slot => Assert.True(slot.RefreshTime > slot.StaggerOffset && slot.RefreshTime > TimeSpan.Zero));
        // At least one slot must hold nothing but level 1 areas, so a new player finds one there
        // whichever area has its turn.
        Assert.Contains(slots, slot => slot.MissionAreas.TrueForAll(entry => entry.MissionArea!.RequiredPlayerLevel == 1));
    }

    /// <summary>
    /// The nearest window may still lie ahead, so its start is compared with the moment. No window
    /// at all counts as closed.
    /// </summary>
    private static bool IsOpen(GameEvent gameEvent, DateTimeOffset now) =>
        gameEvent.GetSchedule(ApplicationEnvironment.Production).GetNearestStartAndEndTime(now, false) is { } window && window.StartTime <= now;
}
