using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

// How long an event has left, and the labels that say so.
public partial class EventsController
{
    public static bool IsEventFinished(GameEventDetail eventDetail) => eventDetail.EndTimeUtc <= Time.UtcNow;

    /// <summary>Until the event disappears with its unclaimed rewards; zero after that, and for null.</summary>
    public static TimeSpan GetTimeUntilEndOfEventAsTimeSpan(GameEventDetail? detail) =>
        detail?.DisappearTimeUtc - Time.UtcNow is { } left && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    /// <summary>Of the daily-tasks event.</summary>
    public static async FrameTask<TimeSpan> GetTimeUntilEndOfDailyEventAsTimeSpan() =>
        GetTimeUntilEndOfEventAsTimeSpan(await Instance.GetDailyTaskGameEventAsync());

    /// <summary>As in "49h 5m".</summary>
    public static string GetTimeUntilEndOfEventAsStringLabel(GameEventDetail? detail)
    {
        var minutes = (long)GetTimeUntilEndOfEventAsTimeSpan(detail).TotalMinutes;
        return $"{minutes / 60}h {minutes % 60}m";
    }

    /// <summary>As in "2d 1h 5m".</summary>
    public static string GetTimeUntilEndOfEventAsStringLabelWithDays(GameEventDetail detail)
    {
        var left = detail.DisappearTimeUtc - Time.UtcNow;
        return left < TimeSpan.Zero ? "0S" : left.ToDaysHoursMinutes();
    }

    /// <inheritdoc cref="FormatTimeRemaining(TimeSpan)"/>
    public static string FormatTimeRemaining(DateTimeOffset endTime) => FormatTimeRemaining(endTime - Time.UtcNow);

    /// <summary>As in "1d 5h", "3h" or "45m".</summary>
    public static string FormatTimeRemaining(TimeSpan t) => t switch
    {
        { Days: >= 1 } => $"{t.Days}d {t.Hours}h",
        { Hours: >= 1 } => $"{t.Hours}h",
        _ => $"{t.Minutes}m",
    };

    /// <summary>The time from now until the instant that the variable holds; negative when that is past.</summary>
    /// <exception cref="KeyNotFoundException">The event has stored no instant in the variable.</exception>
    public static TimeSpan GetVariableDateTimeOfEvent(GameEventDetail detail, GameEventVariableDefinition var, TimeSpan timeZoneOffset = default) =>
        DateTimeOffset.FromUnixTimeSeconds(detail.VariablesData.IntegerValues[var.Id]) + timeZoneOffset - Time.UtcNow;
}
