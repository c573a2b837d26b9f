namespace OskelShared.Package.Simulation;

/// <summary>A rule that gives one window for a moment.</summary>
public abstract class GameEventScheduleEntry
{
    public abstract StartAndEndTime GetNextStartAndEndTime(DateTimeOffset now);

    /// <summary>Local midnight of the date of <paramref name="now"/>.</summary>
    protected static DateTimeOffset StartOfDay(DateTimeOffset now) =>
        new(now.DateTime.Date, Time.Zone.GetUtcOffset(now.DateTime.Date));
}
