/*
 * Moves a simulated runner along a winding path and tells a tracker where GPS would place him.
 * Advance takes the true position, distance and drift one second on, and Report sends the current
 * position with its errors or, during a gap, nothing. The caller alternates the two, once per
 * simulated second. Both draw from one seeded generator, so a run repeats exactly only with the
 * same order of calls.
 */
namespace OskelShared.Tests;

/// <summary>A simulated 45-minute run, second by second, with speed changes, a stop, GPS drift, gaps and reflected fixes.</summary>
internal sealed class RecordedRun
{
    public const int Seconds = 45 * 60;
    private const double BendRadius = 400;

    private readonly Random random = new(7);
    private double heading;
    private double north;
    private double east;
    /// <summary>
    /// The drift settles at a standard deviation of about 0.8 metres: 0.25 / √(1 - 0.95²).
    /// </summary>
    private double driftNorth;
    private double driftEast;

    public int Second { get; private set; }

    /// <summary>The true distance.</summary>
    public double Meters { get; private set; }
    public double FastestKilometersPerHour { get; private set; }

    public bool IsWaiting => Second is >= 900 and < 960;
    private bool IsInTunnel => Second is >= 1500 and < 1525;
    private bool IsBehindHouses => Second % 400 is >= 300 and < 312;
    private bool IsReflected => Second % 350 is >= 200 and < 203;

    public void Advance()
    {
        Second++;
        var speed = IsWaiting ? 0 : 2.7 + 0.5 * Math.Sin(Second / 90.0);
        // Speed over radius is the turn in radians per second; the bend changes sides about every
        // 628 seconds.
        heading += speed / BendRadius * Math.Sign(Math.Sin(Second / 200.0));
        north += speed * Math.Cos(heading);
        east += speed * Math.Sin(heading);
        Meters += speed;
        FastestKilometersPerHour = Math.Max(FastestKilometersPerHour, speed * 3.6);

        // GPS error drifts slowly; it isn't independent from fix to fix.
        driftNorth = 0.95 * driftNorth + 0.25 * Noise();
        driftEast = 0.95 * driftEast + 0.25 * Noise();
    }

    public void Report(TestTracker tracker)
    {
        if (IsInTunnel || IsBehindHouses)
            return;
        var jump = IsReflected ? 300 : 0;
        tracker.ReportPosition(north + driftNorth + jump, east + driftEast, accuracy: 4 + random.Next(5), mocked: IsReflected);
    }

    /// <summary>
    /// Box-Muller transform for a standard normal value. NextDouble can return 0 but not 1, so 1
    /// minus it keeps the logarithm finite.
    /// </summary>
    private double Noise() => Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(2 * Math.PI * random.NextDouble());
}
