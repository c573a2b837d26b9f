/*
 * Holds the authored settings for averaging and filtering location fixes. The raw fields keep
 * units that are handy to author, and the properties convert them for the tracker. Check reports
 * values that make no sense together or fall outside their range.
 */
using System.Numerics;

namespace OskelShared.Package.Model.Motion;

public class MotionTrackerGpsConfiguration : GameData, IAuthoredCheck
{
    /// <summary>Used when a requested configuration is unknown.</summary>
    public bool IsDefault;

    /// <summary>
    /// X is the short window and Y the long one, both cut to whole samples.
    /// </summary>
    [Authored] private Vector2 numSamplesForSpeedCalculation = new(4, 12);
    /// <summary>
    /// In seconds: X is the shortest gap and Y the longest.
    /// </summary>
    [Authored] private Vector2 timeBetweenSamples = new(1, 10);
    /// <summary>
    /// In metres; the property divides by 1000, so 25 becomes 0.025 km.
    /// </summary>
    [Authored] private float maxToleratedMarginOfError = 25;
    [Authored] private float minimumConfidencePercent = 5;

    public uint NumSamplesForShortAverage => (uint)numSamplesForSpeedCalculation.X;
    public uint NumSamplesForLongAverage => (uint)numSamplesForSpeedCalculation.Y;
    public TimeSpan MinTimeBetweenSamples => Durations.FromSeconds(timeBetweenSamples.X);
    public TimeSpan MaxTimeBetweenSamples => Durations.FromSeconds(timeBetweenSamples.Y);
    public DistanceValue MaxToleratedMarginOfError => new(maxToleratedMarginOfError / 1000);
    /// <summary>
    /// Turns the percentage into a fraction from 0 to 1: 5 gives 0.05, -5 also gives 0.05, and 150
    /// gives 1.
    /// </summary>
    public float MinimumConfidence => Math.Min(Math.Abs(minimumConfidencePercent / 100), 1);

    public virtual IEnumerable<string> Check()
    {
        if (NumSamplesForShortAverage < 1 || NumSamplesForLongAverage < 1)
            yield return "An average needs at least one sample.";
        if (MinTimeBetweenSamples >= MaxTimeBetweenSamples)
            yield return "The shortest time between samples must be below the longest.";
        // Tests the raw field, because MinimumConfidence has already folded a negative or too
        // large value into range.
        if (minimumConfidencePercent is < 0 or > 100)
            yield return "The minimum confidence is a percentage from 0 to 100.";
    }
}
