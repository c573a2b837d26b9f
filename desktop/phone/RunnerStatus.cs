using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Desktop;

/// <summary>What the sensor bar knows of the game.</summary>
/// <param name="IsInRun">A run or its lobby is open.</param>
/// <param name="SlowBelow">The speed in km/h below which the player's pace is slow; 0 until a pace is set.</param>
/// <param name="FastAbove">The speed in km/h above which it is fast; 0 until a pace is set.</param>
readonly record struct RunnerStatus(bool IsInRun, float SlowBelow, float FastAbove)
{
    public bool HasPaces => SlowBelow > 0 && FastAbove > SlowBelow;

    public static RunnerStatus Current
    {
        get
        {
            var settings = PlayerController.InstanceExists ? PlayerController.Instance.PlayerSettings : null;
            var isInRun = ActiveRunController.InstanceExists && ActiveRunController.Instance.IsInRun;
            return new(isInRun, settings?.SlowPaceKmh ?? 0, settings?.FastPaceKmh ?? 0);
        }
    }
}
