using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.UI;

/// <summary>Formats paces in the player's preferred unit, for display beside figures that are always per mile.</summary>
public static class OwnPaceUnit
{
    public static string Name => IsMiles ? "min/mile" : "min/km";

    private static bool IsMiles => PlayerController.Instance.PreferredMeasurement == Units.Miles;

    /// <summary>The pace per kilometre, such as "7'30 Min/Km"; empty when the player prefers miles.</summary>
    public static string Convert(PaceValue speed) => IsMiles ? "" : $@"{speed.TimePerKilometer:m\'ss} Min/Km";
}
