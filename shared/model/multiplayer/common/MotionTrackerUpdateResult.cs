/*
 * Holds a snapshot of the tracker's distance, time, position, speeds and pace. The properties have
 * no setters, so a new reading needs a new object, and Json.NET fills it through the primary
 * constructor by parameter name.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The current readings of the match server's tracker.</summary>
[method: JsonConstructor]
public class MotionTrackerUpdateResult(
    DistanceValue totalDistance,
    TimeSpan totalTime,
    AngleValue lastLatitude,
    AngleValue lastLongitude,
    PaceValue instantSpeed,
    PaceValue shortAverageSpeed,
    PaceValue longAverageSpeed,
    TimeSpan? overspeedDuration,
    RunPace currentRunPace) : BaseJsonObject
{
    /// <summary>
    /// A shared starting value with default measurements, no overspeed and a stopped runner.
    /// </summary>
    public static readonly MotionTrackerUpdateResult Default = new(default, default, default, default, default, default, default, null, RunPace.Stopped);

    public DistanceValue TotalDistance { get; } = totalDistance;
    public TimeSpan TotalTime { get; } = totalTime;
    /// <summary>
    /// The constructor takes latitude before longitude, the reverse of the order here. Both are
    /// AngleValue, so the compiler won't notice a swap.
    /// </summary>
    public AngleValue LastLongitude { get; } = lastLongitude;
    public AngleValue LastLatitude { get; } = lastLatitude;
    public PaceValue InstantSpeed { get; } = instantSpeed;
    public PaceValue ShortAverageSpeed { get; } = shortAverageSpeed;
    public PaceValue LongAverageSpeed { get; } = longAverageSpeed;

    /// <summary>How long the player has been over the speed limit; null when not over it.</summary>
    public TimeSpan? OverspeedDuration { get; } = overspeedDuration;
    public RunPace CurrentRunPace { get; } = currentRunPace;
}
