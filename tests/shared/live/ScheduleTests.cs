/*
 * Checks which window a daily, weekly, monthly or single schedule reports for a given moment, and
 * which of several windows an event shows. Test data is short text that the helpers at the end
 * turn into clock times, UTC moments and windows. The test host supplies the current time and the
 * time zone in which clock times are read. It is disposed after every test, so a changed zone does
 * not reach the next one. Smaller checks cover refresh times, run types and day suffixes.
 */
namespace OskelShared.Tests;

public sealed class ScheduleTests : IDisposable
{
    private readonly TestHost host = new() { UtcNow = At("2026-05-04 12:00") };

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A window that ends earlier in the day than it starts runs past midnight. At 01:00 the one
    /// begun yesterday at 22:00 is still open, but at 03:00 it is over and tonight's is returned.
    /// </summary>
    [Theory]
    [InlineData("22:00", "02:00", "2026-05-04 01:00", "2026-05-03 22:00", "2026-05-04 02:00")]  // yesterday's still runs
    [InlineData("22:00", "02:00", "2026-05-04 03:00", "2026-05-04 22:00", "2026-05-05 02:00")]
    [InlineData("08:00", "10:00", "2026-05-04 11:00", "2026-05-04 08:00", "2026-05-04 10:00")]  // already over, but still today's window
    [InlineData("00:00", "23:59", "2026-05-04 00:00", "2026-05-04 00:00", "2026-05-04 23:59")]
    public void Daily(string from, string to, string now, string start, string end) =>
        Assert.Equal(Window(start, end), new DailyGameEventSchedule { DailyStartTime = Clock(from), DailyEndTime = Clock(to) }.GetNextStartAndEndTime(At(now)));

    /// <summary>
    /// 4 May 2026 is a Monday. Sunday the 10th lies inside the window from Friday to Monday, and an
    /// hour after its end the following Friday's is returned. A window within one week is still
    /// reported after it has ended: on Saturday the 9th the answer is Monday the 4th to Thursday
    /// the 7th.
    /// </summary>
    [Theory]
    [InlineData(DayOfWeek.Friday, "18:00", DayOfWeek.Monday, "06:00", "2026-05-10 12:00", "2026-05-08 18:00", "2026-05-11 06:00")]
    [InlineData(DayOfWeek.Friday, "18:00", DayOfWeek.Monday, "06:00", "2026-05-11 07:00", "2026-05-15 18:00", "2026-05-18 06:00")]
    [InlineData(DayOfWeek.Monday, "06:00", DayOfWeek.Thursday, "18:00", "2026-05-09 12:00", "2026-05-04 06:00", "2026-05-07 18:00")]
    public void Weekly(DayOfWeek fromDay, string from, DayOfWeek toDay, string to, string now, string start, string end) =>
        Assert.Equal(Window(start, end), new WeeklyGameEventSchedule
        {
            StartingWeekday = fromDay,
            StartingTimeOfDay = Clock(from),
            EndingWeekday = toDay,
            EndingTimeOfDay = Clock(to),
        }.GetNextStartAndEndTime(At(now)));

    /// <summary>
    /// Unlike a daily window, one that has ended gives way to next month's, as on 20 May. A start
    /// day the month lacks moves to the first of the next month if the window reaches into it, so
    /// 30 February becomes 1 March. If start and end are both missing, the month is skipped.
    /// </summary>
    [Theory]
    [InlineData(1, "00:00", 14, "23:59", "2026-05-20 12:00", "2026-06-01 00:00", "2026-06-14 23:59")]
    [InlineData(25, "00:00", 5, "00:00", "2026-06-03 12:00", "2026-05-25 00:00", "2026-06-05 00:00")]
    [InlineData(30, "00:00", 5, "00:00", "2026-02-20 12:00", "2026-03-01 00:00", "2026-03-05 00:00")]  // February has no 30th
    [InlineData(31, "08:00", 31, "10:00", "2026-04-10 12:00", "2026-05-31 08:00", "2026-05-31 10:00")]  // April has no 31st
    [InlineData(20, "00:00", 1, "00:00", "2026-12-31 12:00", "2026-12-20 00:00", "2027-01-01 00:00")]
    public void Monthly(int fromDay, string from, int toDay, string to, string now, string start, string end) =>
        Assert.Equal(Window(start, end), MonthlyFrom(fromDay, from, toDay, to).GetNextStartAndEndTime(At(now)));

    /// <summary>
    /// April has no 31st, so the end becomes the last second of the 30th and the configured 12:00
    /// is dropped. The seconds are added separately because the text format stops at minutes.
    /// </summary>
    [Fact]
    public void A_month_that_is_cut_short_ends_with_its_last_second() =>
        Assert.Equal(At("2026-04-30 23:59").AddSeconds(59), MonthlyFrom(1, "00:00", 31, "12:00").GetNextStartAndEndTime(At("2026-04-10 12:00")).EndTime);

    [Fact]
    public void A_monthly_rule_without_any_window_never_opens()
    {
        // Start and end are the same moment, so the window has no length. The search must give up
        // with null, even when windows that are merely visible count.
        var schedule = new GameEventSchedule { ScheduleEntries = [MonthlyFrom(5, "08:00", 5, "08:00")] };

        Assert.Null(schedule.GetNearestStartAndEndTime(host.UtcNow, includeVisibleOnly: true));
    }

    [Fact]
    public void A_day_starts_at_midnight_where_the_process_runs()
    {
        // With a zone five hours ahead of UTC, 08:00 to 10:00 local time is 03:00 to 05:00 UTC.
        // The moment asked for, 04:00 UTC, is 09:00 there and lies inside.
        host.Zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(5), "east", "east");
        var schedule = new DailyGameEventSchedule { DailyStartTime = Clock("08:00"), DailyEndTime = Clock("10:00") };

        Assert.Equal(Window("2026-05-04 03:00", "2026-05-04 05:00"), schedule.GetNextStartAndEndTime(At("2026-05-04 04:00")));
    }

    /// <summary>
    /// With the flag set, a window stays eligible for the two hours of RewardDisappearTime after
    /// its end. The later one ends at 16:00, so it is still found at exactly 18:00 and gone at
    /// 18:01.
    /// </summary>
    [Theory]
    [InlineData("2026-05-04 09:00", false, "2026-05-04 08:00")]   // the open window wins over the next one
    [InlineData("2026-05-04 11:00", false, "2026-05-04 14:00")]
    [InlineData("2026-05-04 17:00", false, null)]
    [InlineData("2026-05-04 17:00", true, "2026-05-04 14:00")]    // the window that ended last
    [InlineData("2026-05-04 18:00", true, "2026-05-04 14:00")]
    [InlineData("2026-05-04 18:01", true, null)]
    public void The_nearest_window_is_the_one_to_show(string now, bool includeVisibleOnly, string? start)
    {
        var schedule = new GameEventSchedule
        {
            RewardDisappearTime = new() { Hours = 2 },
            ScheduleEntries = [Single("14:00", "16:00"), Single("08:00", "10:00")],
        };

        Assert.Equal(start is null ? null : At(start), schedule.GetNearestStartAndEndTime(At(now), includeVisibleOnly)?.StartTime);
    }

    [Fact]
    public void Areas_are_refreshed_when_the_first_of_them_changes()
    {
        // Without areas the refresh time is the smallest possible date. Otherwise the earliest
        // time counts, wherever it stands in the list.
        Assert.Equal(DateTimeOffset.MinValue, new MissionAreaSchedule().NextRefreshTimeUtc);

        var schedule = new MissionAreaSchedule
        {
            CurrentMissionAreas = [new() { NextRefreshTimeUtc = At("2026-05-05 06:00") }, new() { NextRefreshTimeUtc = At("2026-05-04 18:00") }],
        };
        Assert.Equal(At("2026-05-04 18:00"), schedule.NextRefreshTimeUtc);
    }

    /// <summary>
    /// Case does not matter, null and empty text give UNKNOWN instead of failing, and a number in
    /// text form is accepted as well.
    /// </summary>
    [Theory, InlineData("battle", ScheduledRunType.BATTLE), InlineData(
        "",
        ScheduledRunType.UNKNOWN), InlineData(null, ScheduledRunType.UNKNOWN), InlineData("2", ScheduledRunType.GENERIC)]
    public void Run_types_are_read_from_text(string? text, ScheduledRunType type) => Assert.Equal(type, text.AsRunType());

    /// <summary>
    /// 11, 12 and 13 take "th" although they end in 1, 2 and 3, whereas 21, 22 and 23 follow their
    /// last digit.
    /// </summary>
    [Theory, InlineData(1, "st"), InlineData(
        11,
        "th"), InlineData(12, "th"), InlineData(13, "th"), InlineData(21, "st"), InlineData(22, "nd"), InlineData(23, "rd"), InlineData(30, "th")]
    public void Days_are_counted_in_words(int day, string suffix) => Assert.Equal(suffix, MonthlyGameEventSchedule.SuffixLabelForNumber(day));

    private static MonthlyGameEventSchedule MonthlyFrom(int fromDay, string from, int toDay, string to) =>
        new() { StartingDayOfMonth = fromDay, StartingTimeOfDay = Clock(from), EndingDayOfMonth = toDay, EndingTimeOfDay = Clock(to) };

    private static GameEventSingleStartAndEnd Single(string from, string to) => new()
    {
        StartDateAndTime = new() { Date = new() { Month = Month.May, Day = 4, Year = 2026 }, Time = Clock(from) },
        EndDateAndTime = new() { Date = new() { Month = Month.May, Day = 4, Year = 2026 }, Time = Clock(to) },
    };

    /// <summary>
    /// Expects exactly "HH:mm", cut at fixed positions. An hour with one digit, as in "8:00", would
    /// leave "8:" to be parsed and throw.
    /// </summary>
    private static TimeConfig Clock(string time) => new() { Hour = int.Parse(time[..2]), Minute = int.Parse(time[3..]) };
    /// <summary>
    /// The offset is appended so that the moment is UTC whatever zone the machine is in.
    /// </summary>
    private static DateTimeOffset At(string utc) => DateTimeOffset.ParseExact(utc + " +00:00", "yyyy-MM-dd HH:mm zzz", null);
    private static StartAndEndTime Window(string start, string end) => new(At(start), At(end));
}
