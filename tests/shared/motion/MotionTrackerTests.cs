/*
 * Checks the tracker with its outdoor settings, where GPS fixes give distance, speed and pace. A
 * test reports a fix, lets the clock run with Wait and reports the next, since a fix is judged by
 * its distance and time from the last accepted one. The early tests take single rules of
 * acceptance, the later ones follow the pace through stops and gaps, and the last runs a whole
 * RecordedRun against its true distance.
 */
namespace OskelShared.Tests;

public sealed class MotionTrackerTests : IDisposable
{
    private readonly TestTracker tracker = new();

    public void Dispose() => tracker.Dispose();

    [Fact]
    public void A_new_run_has_nothing_to_show()
    {
        // A single fix is just the starting point: there is nothing yet to measure a distance or a
        // time from.
        tracker.ReportPosition(0);

        Assert.Equal(default, (tracker.TotalDistance, tracker.TotalTime, tracker.InstantSpeed));
        Assert.Equal(RunPace.Stopped, tracker.CurrentRunPace);
        Assert.False(tracker.IsOverspeed);
    }

    /// <summary>
    /// Speed decides as well as the gap: 45 metres in 15 seconds are 3 m/s and count, while 12
    /// metres in one second or 200 in ten are 43 and 72 km/h and are dropped.
    /// </summary>
    [Theory]
    [InlineData(0.9, 3, 5, 0)]      // too early
    [InlineData(1, 3, 25, 3)]       // at the accuracy limit
    [InlineData(1, 3, 25.1f, 0)]    // too inaccurate
    [InlineData(1, 0.1, 5, 0)]      // too small a move to tell from noise
    [InlineData(1, 12, 5, 0)]       // implausibly fast
    [InlineData(10, 30, 80, 30)]    // a late fix counts despite its poor accuracy
    [InlineData(15, 45, 5, 45)]
    [InlineData(15.1, 45, 5, 0)]    // the gap is too long
    [InlineData(10, 200, 5, 0)]
    public void A_fix_counts_only_when_it_is_plausible(double seconds, double meters, float accuracy, double counted)
    {
        tracker.ReportPosition(0, accuracy: accuracy);
        tracker.Wait(seconds);

        tracker.ReportPosition(meters, accuracy: accuracy);

        Assert.Equal(counted, tracker.TotalDistance.Meters, 0.5);
    }

    [Fact]
    public void Opposite_points_of_the_earth_are_half_its_circumference_apart()
    {
        // The opposite point has the negated latitude and a longitude 180 degrees away, so the
        // result should be near 20,015 km. Some 9,000 pairs are tried because rounding at this
        // extreme may go wrong at single latitudes only; a NaN would fail too.
        for (var latitude = 0.01; latitude < 90; latitude += 0.01)
            Assert.Equal(Math.PI * Coordinate.EarthRadiusKM, Coordinate.CalculateDistance(At(latitude, 10), At(-latitude, -170)).Kilometers, 20d);

        static Coordinate At(double latitude, double longitude) =>
            new(new(double.DegreesToRadians(latitude)), new(double.DegreesToRadians(longitude)), default, default, default, "test", false);
    }

    [Theory]
    [InlineData(double.NaN)]
    [InlineData(double.PositiveInfinity)]
    public void A_fix_that_is_not_finite_is_dropped(double meters)
    {
        // The first bad fix must not become the start, nor the second replace the base at 0. What
        // remains is 6 metres in two seconds.
        foreach (var position in new[] { meters, 0, meters, 6 })
        {
            tracker.ReportPosition(position);
            tracker.Wait(1);
        }

        Assert.Equal(6, tracker.TotalDistance.Meters, 0.5);
    }

    [Fact]
    public void A_location_source_without_a_fix_does_not_start_the_run()
    {
        // If this became the base, the next fix would be measured from a place where the runner
        // never was.
        tracker.ReportGpsCoordinate(Coordinate.Invalid);
        tracker.ReportPosition(0);
        tracker.Wait(2);
        tracker.ReportPosition(6);

        Assert.Equal(TimeSpan.FromSeconds(2), tracker.TotalTime);
        Assert.Equal(6, tracker.TotalDistance.Meters, 0.1);
    }

    [Fact]
    public void Overspeed_lasts_until_the_next_reading_that_is_accepted()
    {
        tracker.ReportPosition(0);
        tracker.Wait(1);
        // 50 metres in one second are 180 km/h. The duration then grows with the clock, without
        // further readings.
        tracker.ReportPosition(50);
        tracker.Wait(2);
        Assert.Equal((true, TimeSpan.FromSeconds(2)), (tracker.IsOverspeed, tracker.OverspeedDuration));

        // A step reading ends the overspeed too, although it was a GPS fix that began it.
        tracker.ReportSteps(100);

        Assert.Equal((false, TimeSpan.Zero), (tracker.IsOverspeed, tracker.OverspeedDuration));
    }

    [Fact]
    public void The_pace_follows_the_average_speed_and_is_told_once()
    {
        var told = new List<RunPace>();
        tracker.RunPaceChanged += told.Add;

        var position = 0.0;
        // In km/h these are 5.4, 7.92 and 10.8, set against the tracker's speeds of 6.3, 8 and
        // 9.4. Ten seconds of each let the average settle, and a pace that stays the same is not
        // told again.
        foreach (var metersPerSecond in new[] { 1.5, 2.2, 3.0 })
            for (var i = 0; i < 10; i++)
            {
                tracker.ReportPosition(position);
                tracker.Wait(1);
                position += metersPerSecond;
            }

        Assert.Equal([RunPace.Slow, RunPace.Normal, RunPace.Fast], told);
    }

    [Fact]
    public void Without_new_fixes_a_runner_stops_however_many_steps_there_are()
    {
        var told = new List<RunPace>();
        tracker.RunPaceChanged += told.Add;
        for (var second = 0; second < 10; second++)
        {
            tracker.ReportPosition(second * 3);
            tracker.Wait(1);
        }

        tracker.ReportSteps(100);
        // The last fix came a second before this wait. After it the old speed still stands, and
        // the next short frame brings it to zero, whatever the steps say.
        tracker.Wait(15);
        tracker.ReportSteps(140);
        Assert.Equal((true, RunPace.Fast), (tracker.DisplaySpeed > PaceValue.Zero, tracker.CurrentRunPace));
        tracker.Wait(0.1);

        Assert.Equal((PaceValue.Zero, PaceValue.Zero, RunPace.Stopped), (tracker.DisplaySpeed, tracker.InstantSpeed, tracker.CurrentRunPace));
        // One more step must not raise another pace change, so the list still ends with Stopped.
        tracker.ReportSteps(141);
        Assert.Equal([RunPace.Fast, RunPace.Stopped], told);
    }

    /// <summary>Only one fix in ten seconds tells that a runner stands, and each joins an average of four.</summary>
    [Theory]
    [InlineData(20, RunPace.Slow)]
    [InlineData(45, RunPace.Stopped)]
    public void A_runner_who_stands_slows_down_to_a_stop(int seconds, RunPace pace)
    {
        for (var second = 0; second < 20 + seconds; second++)
        {
            // The runner covers 3 metres a second up to 57 metres at second 19, then 1.5 more, and
            // stays at 58.5.
            tracker.ReportPosition(Math.Min(second, 19.5) * 3);
            tracker.Wait(1);
        }

        Assert.Equal(pace, tracker.CurrentRunPace);
    }

    [Fact]
    public void A_runner_who_has_stopped_during_a_gap_stands_still_after_it()
    {
        for (var second = 0; second < 10; second++)
        {
            tracker.ReportPosition(second * 3);
            tracker.Wait(1);
        }

        tracker.Wait(30);
        // This is the place of the last fix, reported 31 seconds later. The gap is too long to add
        // distance, yet the speed must not come back.
        tracker.ReportPosition(27);

        Assert.Equal((PaceValue.Zero, RunPace.Stopped), (tracker.DisplaySpeed, tracker.CurrentRunPace));
    }

    [Fact]
    public void A_run_with_jitter_gaps_a_tunnel_jumps_and_a_stop_is_measured_truly()
    {
        var run = new RecordedRun();
        var fastest = 0f;
        var slowestStop = float.MaxValue;

        while (run.Second < RecordedRun.Seconds)
        {
            run.Report(tracker);
            tracker.Wait(1);
            run.Advance();
            fastest = Math.Max(fastest, tracker.DisplaySpeed.KilometersPerHour);
            // The speed needs to fall to 1 km/h only once during the stop, as it takes time to
            // settle. Had the stop not been reached, MaxValue would fail the assertion.
            if (run.IsWaiting)
                slowestStop = Math.Min(slowestStop, tracker.DisplaySpeed.KilometersPerHour);
        }

        Assert.InRange(tracker.TotalDistance.Meters / run.Meters, 1 - 0.02, 1 + 0.02);
        // The true speed peaks at about 11.5 km/h, so the display may reach 14.4. A jump of 300
        // metres taken as movement would go far beyond.
        Assert.InRange(fastest, 0, run.FastestKilometersPerHour * 1.25);
        Assert.InRange(slowestStop, 0, 1);
    }
}
