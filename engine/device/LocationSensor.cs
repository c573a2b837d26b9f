namespace Trailvex.Engine;

/// <summary>
/// The simulated GPS receiver: one fix a second, along a circle so wide that it runs nearly straight. As with satellites, the fixes' time doesn't depend on
/// the system's clock.
/// </summary>
internal sealed class LocationSensor(SimulatedPhone phone)
{
    public const float AccuracyMeters = 5;

    private const double EarthRadius = 6_371_000;
    private const double CircleRadius = 5_000;
    private const double CenterLatitude = 46;
    private const double CenterLongitude = 8;

    private double sinceFix;

    public bool IsRunning { get; private set; }

    /// <summary>The latest fix since updates were started; null before the first.</summary>
    public LocationFix? Last { get; private set; }

    public void Start()
    {
        if (IsRunning)
            return;
        IsRunning = true;
        Last = null;
        sinceFix = 0;
    }

    public void Stop() => IsRunning = false;

    public void Advance(float seconds)
    {
        if (!IsRunning || !phone.LocationEnabled)
            return;
        sinceFix += seconds;
        if (sinceFix < 1)
            return;
        sinceFix %= 1;
        Last = FixAt(phone.Distance, phone.Speed / 3.6);
    }

    private static LocationFix FixAt(double distance, double speed)
    {
        var (sin, cos) = Math.SinCos(distance / CircleRadius);
        var latitude = CenterLatitude + double.RadiansToDegrees(sin * CircleRadius / EarthRadius);
        var meridians = Math.Cos(double.DegreesToRadians(latitude));
        return new(latitude, CenterLongitude + double.RadiansToDegrees(cos * CircleRadius / (EarthRadius * meridians)), speed, Time.SteadyUtcNow);
    }
}
