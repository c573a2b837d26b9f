/*
 * Converts between speeds and the minutes needed for one kilometer or mile, and averages paces.
 * The pace functions go through InvertMinutes, because 60 divided by a speed gives minutes and 60
 * divided by minutes gives the speed back. A change between miles and kilometers is one
 * multiplication before or after that step.
 */
namespace OskelShared.Package.Utils;

/// <summary>
/// The factors and functions behind the unit types. Runners think in minutes for a distance, the model in speeds:
/// both ways, a number below 0.01 becomes 0.
/// </summary>
public static class SpecialUnitConversions
{
    public const float MI_TO_KM_CONVERSION = 1.60934f;
    public const float KM_TO_MI_CONVERSION = 0.62137276f;
    public const float METERS_PER_SECOND_TO_KILOMETERS_PER_HOUR_CONVERSION = 3.6f;
    public const float KILOMETERS_PER_HOUR_TO_METERS_PER_SECOND_CONVERSION = 0.2777778f;
    public const float FEET_TO_KILOMETERS = 0.0003048f;
    public const float KILOMETERS_TO_FEET = 3280.8398f;
    public const double DEGREES_TO_RADIANS_D = Math.PI / 180;
    public const float DEGREES_TO_RADIANS_F = (float)DEGREES_TO_RADIANS_D;
    public const double RADIANS_TO_DEGREES_D = 180 / Math.PI;
    public const float RADIANS_TO_DEGREES_F = (float)RADIANS_TO_DEGREES_D;

    private const float SmallestInvertible = 0.01f;

    /// <summary>
    /// The cutoff keeps zero and negative input away from the division, so a standstill gives 0 and
    /// not infinity. 12 km/h gives 5 minutes, and 5 minutes give 12 km/h.
    /// </summary>
    public static float InvertMinutes(float value) => value < SmallestInvertible ? 0 : 60 / value;

    public static float KphToMinutesPerKilometer(float kilometersPerHour) => InvertMinutes(kilometersPerHour);

    /// <summary>
    /// The factor is applied first, so the cutoff acts on miles per hour: 12 km/h is about 7.46
    /// mph, which gives about 8.05 minutes.
    /// </summary>
    public static float KphToMinutesPerMile(float kilometersPerHour) => InvertMinutes(kilometersPerHour * KM_TO_MI_CONVERSION);

    public static float MinutesPerKilometerToKph(float minutesPerKilometer) => InvertMinutes(minutesPerKilometer);

    public static float MinutesPerKilometerToMph(float minutesPerKilometer) => InvertMinutes(minutesPerKilometer) * KM_TO_MI_CONVERSION;

    public static float MinutesPerMileToKph(float minutesPerMile) => InvertMinutes(minutesPerMile) * MI_TO_KM_CONVERSION;

    public static float MinutesPerMileToMph(float minutesPerMile) => InvertMinutes(minutesPerMile);

    /// <summary>
    /// Each sample weighs the same, whatever time or distance it covers.
    /// </summary>
    public static PaceValue AveragePace(IReadOnlyCollection<PaceValue> samples)
    {
        // Without samples the division below would be by zero.
        if (samples.Count == 0)
            return PaceValue.Zero;

        var sum = PaceValue.Zero;
        foreach (var sample in samples)
            sum += sample;
        return sum / (float)samples.Count;
    }
}
