namespace OskelShared.Package.Simulation;

/// <summary>A window that repeats every month, in UTC.</summary>
public class MonthlyGameEventSchedule : GameEventScheduleEntry
{
    /// <summary>Every day of the month occurs within this range.</summary>
    private const int MonthsToSearch = 24;

    public int StartingDayOfMonth = Time.UtcNow.Day;
    public TimeConfig StartingTimeOfDay = new();

    /// <summary>In the next month when it is earlier than the start.</summary>
    public int EndingDayOfMonth = Time.UtcNow.Day;
    public TimeConfig EndingTimeOfDay = new();

    private TimeSpan StartInMonth => TimeSpan.FromDays(StartingDayOfMonth - 1) + StartingTimeOfDay.Time;
    private TimeSpan EndInMonth => TimeSpan.FromDays(EndingDayOfMonth - 1) + EndingTimeOfDay.Time;

    public string MonthlyEndTimeSuffixLabel => EndInMonth < StartInMonth ? "(the next month)" : "";
    public string StartingDayOfMonthSuffixLabel => SuffixLabelForNumber(StartingDayOfMonth);
    public string EndingDayOfMonthSuffixLabel => SuffixLabelForNumber(EndingDayOfMonth);

    public override StartAndEndTime GetNextStartAndEndTime(DateTimeOffset now)
    {
        var month = StartOfMonth(now).AddMonths(-1);
        for (var i = 0; i < MonthsToSearch; i++, month = month.AddMonths(1))
        {
            var window = WindowOfMonth(month);
            if (now <= window.EndTime && window.EndTime > window.StartTime)
                return window;
        }

        // No month has a window: return one in the distant past, which no schedule picks.
        return new StartAndEndTime(DateTimeOffset.MinValue, DateTimeOffset.MinValue);
    }

    public static string SuffixLabelForNumber(int number) => (number % 10) switch
    {
        1 when number != 11 => "st",
        2 when number != 12 => "nd",
        3 when number != 13 => "rd",
        _ => "th",
    };

    /// <summary>A day that the month doesn't have starts the next month, or ends at the month's last second.</summary>
    private StartAndEndTime WindowOfMonth(DateTimeOffset month)
    {
        var endMonth = EndInMonth < StartInMonth ? month.AddMonths(1) : month;
        var start = month + StartInMonth;
        var end = endMonth + EndInMonth;
        return new StartAndEndTime(
            start < month.AddMonths(1) ? start : month.AddMonths(1),
            end < endMonth.AddMonths(1) ? end : endMonth.AddMonths(1) - TimeSpan.FromSeconds(1));
    }

    private static DateTimeOffset StartOfMonth(DateTimeOffset time)
    {
        var utc = time.ToUniversalTime();
        return new DateTimeOffset(utc.Year, utc.Month, 1, 0, 0, 0, TimeSpan.Zero);
    }
}
