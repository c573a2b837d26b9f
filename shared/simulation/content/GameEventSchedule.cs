namespace OskelShared.Package.Simulation;

/// <summary>When a live event is open.</summary>
public class GameEventSchedule
{
    /// <summary>How long after a window unclaimed rewards can still be claimed.</summary>
    public InspectorTimeSpan RewardDisappearTime = new();
    public List<GameEventScheduleEntry> ScheduleEntries = [];

    public TimeSpan DisappearTime => RewardDisappearTime.GetTimeSpan();

    /// <summary>
    /// The running or next window; without one, and only when asked for, the latest whose rewards can still be claimed.
    /// </summary>
    public StartAndEndTime? GetNearestStartAndEndTime(DateTimeOffset now, bool includeVisibleOnly)
    {
        if (ScheduleEntries is not { Count: > 0 })
            return null;

        var windows = ScheduleEntries.Select(entry => entry.GetNextStartAndEndTime(now)).ToList();
        var open = windows.Where(window => window.EndTime >= now).ToList();
        if (open.Count > 0)
            return open.MinBy(window => window.StartTime.ToUnixTimeSeconds());
        if (!includeVisibleOnly)
            return null;

        var visible = windows.Where(window => window.IsVisible(now, DisappearTime)).ToList();
        return visible.Count > 0 ? visible.MaxBy(window => window.StartTime.ToUnixTimeSeconds()) : null;
    }
}
