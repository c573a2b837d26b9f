using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.UI;

/// <summary>Words for paces in the player's own unit, beside the figures that are always given by the mile.</summary>
public static class OwnPaceUnit
{
    public static string Name => IsMiles ? "min/mile" : "min/km";

    private static bool IsMiles => PlayerController.Instance.PreferredMeasurement == Units.Miles;

    /// <summary>As in "7'30 Min/Km"; empty for a player who counts in miles anyway.</summary>
    public static string Convert(PaceValue speed) => IsMiles ? "" : $@"{speed.TimePerKilometer:m\'ss} Min/Km";
}
