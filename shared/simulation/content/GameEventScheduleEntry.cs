namespace OskelShared.Package.Simulation;

/// <summary>A schedule rule, which gives the current or next window for a point in time.</summary>
public abstract class GameEventScheduleEntry
{
    public abstract StartAndEndTime GetNextStartAndEndTime(DateTimeOffset now);

    /// <summary>Local midnight of the date of <paramref name="now"/>.</summary>
    protected static DateTimeOffset StartOfDay(DateTimeOffset now) =>
        new(now.DateTime.Date, Time.Zone.GetUtcOffset(now.DateTime.Date));
}
