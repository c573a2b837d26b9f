namespace Trailvex.Server.Tests;

/// <summary>The fixes of somebody who runs north at ten kilometres an hour.</summary>
public sealed class TestTrack
{
    private const double KilometresPerSecond = 10 / 3600d;
    private const double Radians = KilometresPerSecond / Coordinate.EarthRadiusKM;

    private int seconds;

    /// <summary>One fix a second, the last one at that moment.</summary>
    public MotionTrackerUpdateCommand Run(int seconds, DateTimeOffset until) => new(
        [.. Enumerable.Range(1, seconds).Select(second => At(this.seconds += 1, until.AddSeconds(second - seconds)))], null);

    private static Coordinate At(int second, DateTimeOffset time) => new(
        new AngleValue(0.8 + second * Radians), new AngleValue(0.2), new PaceValue(10), DistanceValue.FromMeters(3f), time, "test", false);
}
