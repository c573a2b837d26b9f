namespace Trailvex.Engine;

/// <summary>A manual clock: it advances only when a test moves it.</summary>
internal sealed class HandClock : TimeProvider
{
    private long elapsed;

    /// <summary>The moment at which the clock was started.</summary>
    public DateTimeOffset Origin { get; set; } = TestDefaults.Start;

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public override TimeZoneInfo LocalTimeZone => Zone;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => elapsed;
    public override DateTimeOffset GetUtcNow() => Origin.AddTicks(elapsed);

    public void Advance(TimeSpan time) => elapsed += time.Ticks;
}
