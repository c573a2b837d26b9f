/*
 * Checks the tracker with its indoor settings, where distance comes from the step counter and GPS
 * fixes add nothing. The counter is a running total, so the first report only sets a base and
 * later ones count by their difference. Tests alternate reports with Wait, because the tracker
 * judges a reading by the time since the one before.
 */
namespace OskelShared.Tests;

public sealed class IndoorTrackerTests : IDisposable
{
    private const float OneStep = 0.762f;

    private readonly TestTracker tracker = new(indoors: true);

    public void Dispose() => tracker.Dispose();

    [Fact]
    public void Only_steps_count()
    {
        tracker.ReportPosition(0, mocked: true);
        tracker.ReportSteps(5000);
        tracker.Wait(10);
        tracker.ReportPosition(30);
        // Twenty steps above the base of 5000 make 15.24 metres; the repeated total adds none, nor
        // does the 30-metre move of the fix.
        tracker.ReportSteps(5020);
        tracker.ReportSteps(5020);

        Assert.Equal(20 * OneStep, tracker.TotalDistance.Meters, 0.01);
        Assert.False(tracker.LastSampleWasMocked);

        for (var i = 0; i < 24; i++)
        {
            tracker.Wait(1);
            tracker.ReportSteps(5020);
        }
        Assert.Equal((PaceValue.Zero, RunPace.Stopped), (tracker.DisplaySpeed, tracker.CurrentRunPace));
    }

    [Fact]
    public void A_jump_of_the_counter_adds_no_distance_and_steps_count_again_after_three_seconds()
    {
        tracker.ReportSteps(5000);
        tracker.Wait(2);
        // 600 steps in two seconds would be 457 metres, so the reading is refused as overspeed.
        tracker.ReportSteps(5600);
        Assert.True(tracker.IsOverspeed);

        tracker.Wait(1);
        // This total only becomes the new base, so the three steps counted in the end are those
        // from 5603 to 5606.
        tracker.ReportSteps(5603);
        tracker.Wait(0.01);
        tracker.ReportSteps(5604); // a late step, which counts with the next one
        tracker.Wait(0.6);
        tracker.ReportSteps(5606);

        Assert.False(tracker.IsOverspeed);
        Assert.Equal(3 * OneStep, tracker.TotalDistance.Meters, 0.01);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    [InlineData(12)]
    public void Steps_that_arrive_in_batches_count(int secondsBetweenBatches)
    {
        const int Batches = 10;
        // Batch 0 sets the base, hence one round more than Batches. With 6 seconds between batches
        // the total rises by 18 at a time, to 180 steps or 137.16 metres.
        for (var batch = 0; batch <= Batches; batch++)
            for (var frame = 0; frame < secondsBetweenBatches * 10; frame++)
            {
                tracker.ReportSteps(4000 + batch * secondsBetweenBatches * 3);
                tracker.Wait(0.1);
            }

        Assert.Equal(Batches * secondsBetweenBatches * 3 * OneStep, tracker.TotalDistance.Meters, 0.01);
    }

    [Fact]
    public void A_run_on_a_treadmill_is_measured_by_its_steps()
    {
        var random = new Random(7);
        var steps = 0.0;
        var fastest = 0f;

        for (var second = 0; second < RecordedRun.Seconds; second++)
        {
            // The step sensor reports in batches every second or two, with a gap every ten minutes.
            if (random.Next(3) > 0 && second % 600 > 8)
                tracker.ReportSteps(4000 + (int)steps);
            tracker.Wait(1);
            // The runner stands from second 900 to 960; otherwise the rate swings between 2.6 and
            // 3 steps a second, and 3 is the rate that bounds the fastest speed below.
            if (second is < 900 or > 960)
                steps += 2.8 + 0.2 * Math.Sin(second / 60.0);
            fastest = Math.Max(fastest, tracker.DisplaySpeed.KilometersPerHour);
        }

        Assert.InRange(tracker.TotalDistance.Meters / (steps * OneStep), 1 - 0.02, 1 + 0.02);
        Assert.InRange(fastest, 0, 3 * OneStep * 3.6 * 1.25);
    }
}
