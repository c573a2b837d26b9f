using Newtonsoft.Json;

namespace OskelShared.Package.Model.Motion;

/// <summary>One cumulative reading of the step counter.</summary>
public readonly struct StepCount
{
    public readonly int Count;
    public readonly DateTimeOffset Timestamp;

    public StepCount(int count, DateTimeOffset timestamp)
    {
        Count = count;
        Timestamp = timestamp.ToUniversalTime();
    }

    [JsonConstructor]
    public StepCount(int count, long ticks) : this(count, new DateTimeOffset(ticks, TimeSpan.Zero)) { }

    public long Ticks => Timestamp.Ticks;

    public static TimeSpan AbsoluteTimeBetween(StepCount first, StepCount second) =>
        (second.Timestamp - first.Timestamp).Duration();

    /// <summary>The absolute difference, also when the counter has been reset.</summary>
    public static DistanceValue CalculateDistance(StepCount first, StepCount second, DistanceValue strideLength) =>
        strideLength * (float)Math.Abs((long)second.Count - first.Count);

    /// <summary>The two readings must differ in time.</summary>
    public static PaceValue CalculateSpeed(StepCount first, StepCount second, DistanceValue strideLength) =>
        new(CalculateDistance(first, second, strideLength).Kilometers / AbsoluteTimeBetween(first, second).TotalHours);
}
