/*
 * Carries a partial change of a player's pace settings. The range checks let null pass, so only
 * the fields that are set get validated.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Player;

/// <summary>The settings to change; the others are null.</summary>
public class UpdatePlayerProfileSettingsRequest : BaseJsonObject
{
    /// <summary>
    /// The minimum is exclusive, so 0 fails while 0.1 passes.
    /// </summary>
    [Range(0d, double.MaxValue, MinimumIsExclusive = true, ErrorMessage = "Baseline pace must be >0 when specified.")]
    public float? BaselinePaceKmh { get; set; }

    [Range(0d, double.MaxValue, MinimumIsExclusive = true, ErrorMessage = "Fast pace must be >0 when specified.")]
    public float? FastPaceKmh { get; set; }

    [Range(0d, double.MaxValue, MinimumIsExclusive = true, ErrorMessage = "Slow pace must be >0 when specified.")]
    public float? SlowPaceKmh { get; set; }

    /// <summary>
    /// Zero is valid here, unlike in the paces; -1 fails.
    /// </summary>
    [Range(0, int.MaxValue, ErrorMessage = "Number of runs since last pace calibration cannot be negative.")]
    public int? NumRunsSincePaceCalibration { get; set; }
}
