/*
 * Joins the real tracker to a simulated host, so that tests control both its readings and its
 * time. The constructor loads the three configurations and then calls Initialize. Wait moves the
 * clock, and the report methods stamp readings with that same clock, so the order of waits and
 * reports sets the time between readings.
 */
namespace OskelShared.Tests;

/// <summary>A tracker with the game's settings, and the clock that it reads.</summary>
internal sealed class TestTracker : DefaultMotionTracker, IDisposable
{
    private readonly TestHost host = new() { UtcNow = new(2026, 5, 4, 7, 0, 0, TimeSpan.Zero) };

    public TestTracker(bool indoors = false)
    {
        generalConfig = GameContent.Store.Get<MotionTrackerGeneralConfiguration>(indoors ? "motion/Indoor" : "motion/Outdoor");
        gpsConfig = GameContent.Store.Get<MotionTrackerGpsConfiguration>("motion/Gps");
        accelerometerConfig = GameContent.Store.Get<MotionTrackerAccelerometerConfig>("motion/Steps");
        Initialize();
    }

    public override PaceValue SlowSpeed => new(6.3f);
    public override PaceValue NormalSpeed => new(8f);
    public override PaceValue FastSpeed => new(9.4f);

    public void Wait(double seconds) => host.Step((float)seconds);

    /// <summary>Reports a GPS fix at this offset from the origin.</summary>
    public void ReportPosition(double metersNorth, double metersEast = 0, float accuracy = 5, bool mocked = false) =>
        ReportGpsCoordinate(new Coordinate(
            new AngleValue(0.8 + metersNorth / 6_371_000),
            new AngleValue(0.2 + metersEast / (6_371_000 * Math.Cos(0.8))),
            default, new DistanceValue(accuracy / 1000), Time.UtcNow, "test", mocked));

    public void ReportSteps(int count) => ReportStepCount(new StepCount(count, Time.UtcNow));

    public void Dispose() => host.Dispose();
}
