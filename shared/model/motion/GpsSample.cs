/*
 * Turns two location fixes, or a given distance and duration, into a distance, a time span and a
 * speed. JSON restores the distance and duration, and the speed is worked out again from them.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Motion;

/// <summary>The distance and time between two location fixes.</summary>
[method: JsonConstructor]
public readonly struct GpsSample(DistanceValue distance, TimeSpan duration)
{
    public readonly DistanceValue Distance = distance;
    public readonly TimeSpan Duration = duration;

    /// <summary>
    /// A zero or negative duration gives the default speed, which avoids dividing by zero. For
    /// example, 0.1 km in 36 s (0.01 h) gives 10 km/h.
    /// </summary>
    [JsonIgnore]
    public readonly PaceValue Speed = duration <= TimeSpan.Zero ? default : new PaceValue(distance.Kilometers / duration.TotalHours);

    public GpsSample(Coordinate previous, Coordinate next)
        : this(Coordinate.CalculateDistance(previous, next), next.TimeAtUpdate - previous.TimeAtUpdate) { }
}
