/*
 * Tests the three pace reporters, which turn a speed into a RunPace, and the controller that
 * derives a fast and a slow pace from a runner's own. The reporters get the same four references,
 * whose values a test can change before it reports. Paces are minutes per kilometre, while most
 * speeds are given in km/h, so a higher speed is a lower pace.
 */
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>Classifying a speed for a runner whose fast, normal and slow paces are 5, 6 and 8 minutes per kilometre.</summary>
public sealed class PaceTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly FloatReference current = Variable(6);
    private readonly FloatReference normal = Variable(6);
    private readonly FloatReference fast = Variable(5);
    private readonly FloatReference slow = Variable(8);

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The borders are 60 / 5 = 12 km/h and 60 / 8 = 7.5 km/h, and both belong to the outer pace.
    /// </summary>
    [Theory]
    [InlineData(12, RunPace.Fast)]
    [InlineData(11.9, RunPace.Normal)]
    [InlineData(7.5, RunPace.Slow)]
    [InlineData(7.6, RunPace.Normal)]
    public void A_speed_on_the_border_belongs_to_the_outer_pace(float speed, RunPace pace) =>
        Assert.Equal(pace, new InstantPaceReporter(current, normal, fast, slow).Report(new(speed)));

    [Theory]
    [InlineData(0, 6, RunPace.Stopped)]
    [InlineData(6, 0, RunPace.Normal)]
    public void No_speed_is_stopped_and_no_baseline_is_normal(float now, float own, RunPace pace)
    {
        (current.Value, normal.Value) = (now, own);

        // The reported 15 km/h is 4 minutes per kilometre and would be fast; a zero in either
        // reference takes precedence over it.
        Assert.Equal(pace, new InstantPaceReporter(current, normal, fast, slow).Report(new(15f)));
    }

    [Fact]
    public void Enough_other_speeds_in_a_row_change_the_pace_whatever_they_are()
    {
        var reporter = new ConsecutivePaceReporter(current, normal, fast, slow, changeThreshold: 3);

        // Select is lazy and the reporter keeps state, so enumerating this twice would report the
        // speeds twice.
        var paces = new float[] { 5, 14, 5, 14, 14, 10 }.Select(speed => reporter.Report(new(speed)));

        // The third speed in a row that isn't normal brings Slow, though the second was fast. The
        // 14 after it brings Fast at once, without three more, and the single 10 at the end
        // changes nothing.
        Assert.Equal([RunPace.Normal, RunPace.Normal, RunPace.Slow, RunPace.Fast, RunPace.Fast, RunPace.Fast], paces);
    }

    /// <summary>The bands are 10 % wide: a slow runner is normal again above 7.4 minutes, a fast one below 4.4.</summary>
    [Theory]
    [InlineData(RunPace.Slow, 7.41, RunPace.Slow)]
    [InlineData(RunPace.Slow, 7.39, RunPace.Normal)]
    [InlineData(RunPace.Slow, 0, RunPace.Stopped)]
    [InlineData(RunPace.Fast, 4.39, RunPace.Fast)]
    [InlineData(RunPace.Fast, 4.41, RunPace.Normal)]
    [InlineData(RunPace.Fast, 0, RunPace.Normal)]
    public void A_pace_holds_until_its_band_is_left(RunPace held, float minutes, RunPace next)
    {
        // 9 lies beyond the slow pace of 8 and 4 beyond the fast pace of 5, which sets the held
        // pace. The borders fit 10 % of the normal 6 minutes: 8 - 0.6 = 7.4 and 5 - 0.6 = 4.4.
        // Slow holds at 7.41 and ends at 7.39; Fast holds at 4.39 and ends at 4.41.
        current.Value = held == RunPace.Slow ? 9 : 4;
        var reporter = new BufferedPaceReporter(current, normal, fast, slow, 10, 10, 10, 10);

        Assert.Equal(next, reporter.Report(PaceValue.FromMinutesPerKilometer(minutes)));
    }

    /// <summary>
    /// From 7 km/h on the results fit factors of 1.17 and 0.787, below it 1.15 and 0.8: 6.99 * 1.15
    /// = 8.04. At 1 km/h the slow speed is 2.15 instead of 0.8, and 0 stays 0.
    /// </summary>
    [Theory]
    [InlineData(10, 11.70, 7.87)]
    [InlineData(7, 8.19, 5.51)]
    [InlineData(6.99, 8.04, 5.59)]
    [InlineData(1, 1.15, 2.15)]
    [InlineData(0, 0, 0)]
    public void Fast_and_slow_follow_from_a_runners_own_pace(float own, double expectedFast, double expectedSlow)
    {
        var (faster, slower) = new PaceConfigurationController().GetFastAndSlowPaceValues(new(own));

        Assert.Equal((expectedFast, expectedSlow), (Math.Round(faster.KilometersPerHour, 2), Math.Round(slower.KilometersPerHour, 2)));
    }

    private static FloatReference Variable(float value) => new() { Variable = new FloatVariable { RuntimeValue = value } };
}
