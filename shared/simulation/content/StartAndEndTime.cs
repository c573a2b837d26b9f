namespace OskelShared.Package.Simulation;

/// <summary>One window of a schedule, both ends included.</summary>
public readonly record struct StartAndEndTime(DateTimeOffset StartTime, DateTimeOffset EndTime)
{
    public bool IsNow => IsVisible(Time.UtcNow, TimeSpan.Zero);

    public bool IsVisible(DateTimeOffset utcNow, TimeSpan disappearTime) =>
        utcNow >= StartTime && utcNow - EndTime <= disappearTime;
}
