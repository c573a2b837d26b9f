/*
 * Computes the window of an event that opens at the same time each day. Each window belongs to the
 * day it starts on, and it may run past midnight.
 */
namespace OskelShared.Package.Simulation;

public class DailyGameEventSchedule : GameEventScheduleEntry
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    public TimeConfig DailyStartTime = new();

    /// <summary>On the next day when it is earlier than the start.</summary>
    public TimeConfig DailyEndTime = new();

    public string DailyEndTimeSuffixLabel => DailyEndTime.Time < DailyStartTime.Time ? "(the next day)" : "";

    public override StartAndEndTime GetNextStartAndEndTime(DateTimeOffset now)
    {
        var today = StartOfDay(now);
        var yesterdays = WindowOfDay(today - Day);
        // Yesterday's window comes first because it may still be open: with 22:00 to 02:00, at
        // 01:00 it is the current one. The end itself still counts as inside.
        return yesterdays.EndTime >= now ? yesterdays : WindowOfDay(today);
    }

    private StartAndEndTime WindowOfDay(DateTimeOffset day)
    {
        var start = day + DailyStartTime.Time;
        var end = day + DailyEndTime.Time;
        // 22:00 to 02:00 ends on the following day; equal times give an empty window, not a full
        // day.
        return new StartAndEndTime(start, end < start ? end + Day : end);
    }
}
