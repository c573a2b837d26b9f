/*
 * Keeps one target speed and derives the mocked speed and distance from it. Loading sets it to the
 * authored start speed, and SetTargetSpeed changes it and tells the listeners.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

/// <summary>Holds the target speed of mocked runs.</summary>
public class MockInputController : GameController<MockInputController>, IAuthoredCallbacks
{
    [Authored] private PaceValue startSpeed;

    /// <summary>Raised after every change through <see cref="SetTargetSpeed(PaceValue)"/>.</summary>
    public event Action? OnTargetSpeedChanged;

    /// <summary>
    /// Setting this directly raises no event, and neither does AfterLoad.
    /// </summary>
    public PaceValue TargetSpeed { get; set; }

    public PaceValue GetMockedSpeed() => TargetSpeed;

    /// <summary>
    /// Treats the current speed as constant over the whole time: 12 km/h for 30 seconds gives 100
    /// metres.
    /// </summary>
    public DistanceValue GetMockedDistance(float timeInSeconds) => TargetSpeed * Durations.FromSeconds(timeInSeconds);

    public void SetTargetSpeed(float speedKmh) => SetTargetSpeed(PaceValue.FromKilometersPerHour(speedKmh));

    public void SetTargetSpeed(PaceValue targetSpeed)
    {
        TargetSpeed = targetSpeed;
        OnTargetSpeedChanged?.Invoke();
    }

    public void BeforeSave() { }

    public void AfterLoad() => TargetSpeed = startSpeed;
}
