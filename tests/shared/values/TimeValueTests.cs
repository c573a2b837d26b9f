/*
 * Checks how dates, time spans and integers become day counts, hour counts and times of day, and
 * how the current time and the remaining time are read. Theory rows feed the conversions, and each
 * result comes from ProvideIn on one shared SkillContext that no test fills. The last two tests
 * depend on shared state instead: the clock of a TestHost and the static GetTimeRemaining
 * delegate.
 */
namespace OskelShared.Tests;

public class TimeValueTests
{
    private static readonly SkillContext anywhere = new();

    private static DateTimeUtcValue Date(string instant) => new(DateTimeOffset.Parse(instant));
    private static TimeSpanValue Hours(double hours) => new(TimeSpan.FromHours(hours));

    /// <summary>
    /// Dates count from 1970-01-01 and integers are seconds, so 86400 gives 1 day or 24 hours.
    /// Fractions are cut toward zero: noon on 1969-12-31 is half a day early, giving 0 days but -12
    /// hours.
    /// </summary>
    public static TheoryData<IValue, int, int> Counts => new()
    {
        { Date("2024-03-05T14:07:09Z"), 19787, 19787 * 24 + 14 },
        { Date("1970-01-01T23:59:59Z"), 0, 23 },
        { Date("1970-01-02T00:00:00Z"), 1, 24 },
        { Date("1969-12-31T12:00:00Z"), 0, -12 },
        { Hours(36), 1, 36 },
        { Hours(-36), -1, -36 },
        { new IntValue(86400), 1, 24 },
    };

    [Theory, MemberData(nameof(Counts))]
    public void Days_and_hours_are_counted_whole(IValue time, int days, int hours)
    {
        Assert.Equal(days, new CalculateNumberOfDays(time).ProvideIn(anywhere).AsIntOrZero());
        Assert.Equal(hours, new CalculateNumberOfHours(time).ProvideIn(anywhere).AsIntOrZero());
    }

    /// <summary>
    /// Unlike the counts, negative input wraps into the previous day, so -1 second is 23:59:59.
    /// 90000 seconds leaves 3600 after one full day, hence 01:00. Text gives NullValue here,
    /// whereas counting days from it throws.
    /// </summary>
    public static TheoryData<IValue, IValue> TimesOfDay => new()
    {
        { Date("2024-03-05T14:07:09Z"), new TimeSpanValue(new(14, 7, 9)) },
        { new IntValue(90000), Hours(1) },
        { new IntValue(-1), new TimeSpanValue(new(23, 59, 59)) },
        { new StringValue("noon"), NullValue.Instance },
    };

    [Theory, MemberData(nameof(TimesOfDay))]
    public void The_time_of_day_comes_from_the_calendar(IValue date, IValue time) =>
        Assert.Equal(time.DescribeValue, new GetTimeSpanSinceMidnightOfDateTime(date).ProvideIn(anywhere)!.DescribeValue);

    [Fact]
    public void What_is_no_time_cannot_be_counted() =>
        Assert.Throws<InvalidCastException>(() => new CalculateNumberOfDays(new StringValue("noon")).ProvideIn(anywhere));

    [Fact]
    public void Now_is_a_whole_second_of_the_games_clock()
    {
        using var host = new TestHost { UtcNow = DateTimeOffset.Parse("2024-03-05T14:07:09.8Z") };
        Assert.Equal("2024-03-05T14:07:09Z", new CurrentUtcDateTime().ProvideIn(anywhere)!.DescribeValue);
        // Counting the days of the current time has a description of its own, not a nested one.
        Assert.Equal("CurrentDayNumberAsInteger()", new CalculateNumberOfDays(new CurrentUtcDateTime()).DescribeValue);
    }

    [Fact]
    public void The_time_remaining_is_that_of_the_run()
    {
        var remaining = new CurrentTimeRemaining();
        // The delegate is set after the value is built, so it is consulted on evaluation. A
        // negative remainder keeps its sign; with no delegate the result is zero.
        CurrentTimeRemaining.GetTimeRemaining = () => TimeSpan.FromSeconds(-2);
        Assert.Equal("-00:00:02", remaining.ProvideIn(anywhere)!.DescribeValue);

        CurrentTimeRemaining.GetTimeRemaining = null;
        Assert.Equal("00:00:00", remaining.ProvideIn(anywhere)!.DescribeValue);
    }
}
