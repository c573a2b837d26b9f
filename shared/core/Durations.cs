namespace OskelShared.Package.Utils;

/// <summary>Converts authored durations in seconds to time spans.</summary>
public static class Durations
{
    /// <summary>Rounds to whole milliseconds, halves away from zero: 0.0005 seconds make one millisecond.</summary>
    public static TimeSpan FromSeconds(double seconds) =>
        TimeSpan.FromMilliseconds(Math.Round(seconds * 1000, MidpointRounding.AwayFromZero));
}
