/*
 * Makes up fixes and step counts from the mocked speed. Each GetLocation call moves the point on
 * by the time since the previous call and reports the steps of the total distance, so nothing
 * moves unless fixes are asked for. Initialize and StopLocationUpdates clear the last fix, which
 * puts the next one back at longitude zero.
 */
using System.Globalization;
using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Services;

namespace Trailvex.Client.Run;

/// <summary>Runs east along the equator at the speed that <see cref="MockInputController"/> tells, and counts the steps.</summary>
public class MockLocationSource : LocationSource
{
    /// <summary>
    /// 360 degrees over an equator of 40,075,000 m; 1,000 m make about 0.00898 degrees.
    /// </summary>
    public const double EquatorLongitudeDegreesPerMeter = 8.983156581413444e-6;

    private const float MetersPerStep = 0.762f;

    private Coordinate? lastMockCoordinate;

    /// <summary>Never reset, like the phone's own step count.</summary>
    private DistanceValue totalMockedDistance;

    public override SupportedFeatures Supports => SupportedFeatures.Mock;
    public override LocationSourceType LocationSourceType => LocationSourceType.Mock;

    public override FrameTask Initialize()
    {
        HasLocationPermission = LocationReady = true;
        lastMockCoordinate = null;
        return FrameTask.CompletedTask;
    }

    public override void StopLocationUpdates()
    {
        HasLocationPermission = LocationReady = false;
        lastMockCoordinate = null;
    }

    public override FrameTask RequestLocationPermission() => FrameTask.CompletedTask;

    public override Coordinate GetLocation()
    {
        var now = Time.SteadyUtcNow;
        var speed = MockInputController.Instance.TargetSpeed;
        var longitude = default(AngleValue);
        if (lastMockCoordinate is { } last)
        {
            // The present speed counts for the whole time since the last fix: 3 m/s over 2 s gives
            // 6 m.
            var step = speed * (now - last.TimeAtUpdate);
            totalMockedDistance += step;
            CountSteps();
            longitude = last.Longitude + new AngleValue(step.Meters * EquatorLongitudeDegreesPerMeter * SpecialUnitConversions.DEGREES_TO_RADIANS_D);
        }

        var fix = new Coordinate(default, longitude, speed, DistanceValue.FromMeters(RandomUtils.NextFloat(3, 5)), now, nameof(MockLocationSource), false);
        lastMockCoordinate = fix;
        return fix;
    }

    private void CountSteps()
    {
        // Taken from the running total, so part steps carry over: two moves of 3 m give 3 and then
        // 7 steps in all, not 6.
        var steps = (int)(totalMockedDistance.Meters / MetersPerStep);
        NativeStepTrackingController.Instance?.OnStepCountReceivedHandler(steps.ToString(CultureInfo.InvariantCulture));
    }
}
