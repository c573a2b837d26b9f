/*
 * Holds the authored settings for turning step readings into distance and speed: two averaging
 * windows packed into one vector, and a stride length authored in feet but handed out in
 * kilometres.
 */
using System.Numerics;

namespace OskelShared.Package.Model.Motion;

public class MotionTrackerAccelerometerConfig : GameData, IAuthoredCheck
{
    /// <summary>Used when a requested configuration is unknown.</summary>
    public bool IsDefault;
    public bool EnableStepCounting;

    /// <summary>
    /// X is the short window and Y the long one. The casts drop fractions, so 4.9 counts as 4.
    /// </summary>
    [Authored] private Vector2 numStepCountsForSpeedCalculation = new(4, 12);
    [Authored] private float averageStrideLengthFeet = 2.5f;

    public uint NumCountsForShortAverage => (uint)numStepCountsForSpeedCalculation.X;
    public uint NumCountsForLongAverage => (uint)numStepCountsForSpeedCalculation.Y;
    public DistanceValue AverageStrideLength => new(averageStrideLengthFeet * SpecialUnitConversions.FEET_TO_KILOMETERS);

    public virtual IEnumerable<string> Check()
    {
        // Tests the truncated values, so an authored 0.5 becomes 0 and is reported.
        if (NumCountsForShortAverage < 1 || NumCountsForLongAverage < 1)
            yield return "An average needs at least one count.";
    }
}
