namespace Trailvex.Client.Utility;

/// <summary>The texts of countdowns.</summary>
public static class CountdownText
{
    /// <summary>As in "2d 1h 5m".</summary>
    public static string ToDaysHoursMinutes(this TimeSpan left) => $"{left.Days}d {left.ToHoursMinutes()}";

    /// <summary>As in "1h 5m". Whole days are left out.</summary>
    public static string ToHoursMinutes(this TimeSpan left) => $"{left.Hours}h {left.Minutes}m";
}
