using System.Diagnostics;

namespace OskelShared.Package.Utils;

/// <summary>Conversions and measurements of time spans.</summary>
public static class Durations
{
    /// <summary>Rounds to whole milliseconds, halves away from zero: 0.0005 seconds make one millisecond.</summary>
    public static TimeSpan FromSeconds(double seconds) =>
        TimeSpan.FromMilliseconds(Math.Round(seconds * 1000, MidpointRounding.AwayFromZero));

    /// <summary>Whole milliseconds of real time since a <see cref="Stopwatch.GetTimestamp"/>.</summary>
    public static long MillisecondsSince(long timestamp) => (long)Stopwatch.GetElapsedTime(timestamp).TotalMilliseconds;
}
