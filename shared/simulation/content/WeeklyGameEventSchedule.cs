/*
 * Builds a window that repeats weekly by adding weekday and time of day to the midnight that
 * begins a Sunday. Last week's window is tried before this week's.
 */
namespace OskelShared.Package.Simulation;

public class WeeklyGameEventSchedule : GameEventScheduleEntry
{
    private static readonly TimeSpan week = TimeSpan.FromDays(7);

    public DayOfWeek StartingWeekday = Time.UtcNow.DayOfWeek;
    public TimeConfig StartingTimeOfDay = new();

    /// <summary>In the next week when it is earlier than the start.</summary>
    public DayOfWeek EndingWeekday = Time.UtcNow.DayOfWeek;
    public TimeConfig EndingTimeOfDay = new();

    public override StartAndEndTime GetNextStartAndEndTime(DateTimeOffset now)
    {
        var today = StartOfDay(now);
        var sunday = today - TimeSpan.FromDays((int)today.DayOfWeek);
        // A window from Saturday 20:00 to Monday 06:00 is still running on Sunday but belongs to
        // last week; without this step, Sunday would get the one that starts the next Saturday.
        var lastWeeks = WindowOfWeek(sunday - week);
        return lastWeeks.EndTime >= now ? lastWeeks : WindowOfWeek(sunday);
    }

    /// <summary>The choices for the ending weekday: this week's first.</summary>
    public IReadOnlyList<(string Label, DayOfWeek Weekday)> GetEndingWeekdayValues()
    {
        var weekdays = Enum.GetValues<DayOfWeek>().ToLookup(IsInSameWeek);
        return
        [
            .. weekdays[true].Select(day => (day.ToString(), day)),
            .. weekdays[false].Select(day => (day + " next week", day)),
        ];
    }

    /// <summary>
    /// On the starting weekday the times decide: Friday 10:00 to Friday 18:00 stays in the same
    /// week.
    /// </summary>
    private bool IsInSameWeek(DayOfWeek endingWeekday) =>
        endingWeekday > StartingWeekday
        || endingWeekday == StartingWeekday && EndingTimeOfDay.Time > StartingTimeOfDay.Time;

    private StartAndEndTime WindowOfWeek(DateTimeOffset sunday)
    {
        var start = sunday + TimeSpan.FromDays((int)StartingWeekday) + StartingTimeOfDay.Time;
        var end = sunday + TimeSpan.FromDays((int)EndingWeekday) + EndingTimeOfDay.Time;
        // For Friday 18:00 to Monday 08:00, the end first lands on the Monday before the start, so
        // a week is added.
        return new StartAndEndTime(start, end < start ? end + week : end);
    }
}
