using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

/// <summary>Keeps the speed of runs that are only pretended.</summary>
public class MockInputController : GameController<MockInputController>, IAuthoredCallbacks
{
    [Authored] private PaceValue startSpeed;

    /// <summary>Raised after every change through <see cref="SetTargetSpeed(PaceValue)"/>.</summary>
    public event Action? OnTargetSpeedChanged;

    public PaceValue TargetSpeed { get; set; }

    public PaceValue GetMockedSpeed() => TargetSpeed;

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
