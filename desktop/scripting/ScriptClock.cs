namespace Trailvex.Desktop;

/// <summary>A clock that starts at a chosen moment and can run faster than the real one. Timers keep real time.</summary>
sealed class ScriptClock(DateTimeOffset start) : TimeProvider
{
    private readonly Lock gate = new();
    private long changedAt = System.GetTimestamp();
    private TimeSpan elapsedBefore;
    private double rate = 1;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp()
    {
        lock (gate)
            return (elapsedBefore + System.GetElapsedTime(changedAt) * rate).Ticks;
    }

    public override DateTimeOffset GetUtcNow() => start.ToUniversalTime().AddTicks(GetTimestamp());

    /// <summary>Sets how many seconds the clock advances per real second.</summary>
    public void SetRate(double secondsPerSecond)
    {
        lock (gate)
        {
            var now = System.GetTimestamp();
            elapsedBefore += System.GetElapsedTime(changedAt, now) * rate;
            (changedAt, rate) = (now, secondsPerSecond);
        }
    }
}
