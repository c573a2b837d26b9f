namespace OskelShared.Package.Utils;

public static class TimeSpanExtensions
{
    private const double Radians = Math.PI / 180;

    /// <summary>A wait that rises from attempt to attempt, steeply at first, like a quarter of a sine wave.</summary>
    public static TimeSpan SinusoidalBackoff(TimeSpan minTime, TimeSpan maxTime, int attempt, int maxAttempts)
    {
        if (attempt > maxAttempts)
            return maxTime;
        if (attempt <= 0)
            return minTime;
        return minTime + (maxTime - minTime) * Math.Sin(90d / maxAttempts * attempt * Radians);
    }

    /// <summary>A real-time delay that ignores the time scale. A negative time doesn't wait.</summary>
    public static Task DelayTask(this TimeSpan time, CancellationToken cancellationToken = default) =>
        FrameTask.Delay(time, DelayKind.Real, cancellationToken).AsTask();
}
