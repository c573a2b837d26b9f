namespace Trailvex.Server;

/// <summary>
/// Computes new steps from the cumulative counts that phones report. A phone begins a batch with the last sample of the one before, resends a batch
/// whose response was lost, and resets its count when it restarts.
/// </summary>
internal static class StepSamples
{
    /// <summary>The simulated phone's steps are all equally long, so it counts more than seven a second at the sensor bar's top speed.</summary>
    private const double FastestStepsPerSecond = 8;

    private static readonly TimeSpan wrongClock = TimeSpan.FromSeconds(60);

    /// <summary>The new steps of today, and the time up to which they have been counted.</summary>
    /// <param name="countedUntil">Samples before this time have been counted.</param>
    public static (int Steps, DateTimeOffset CountedUntil) Count(IEnumerable<StepCountSample> samples, DateTimeOffset countedUntil, DateTimeOffset now)
    {
        var today = samples
            .Where(sample => sample.StepCount >= 0 && sample.Timestamp.DayNumber == now.DayNumber && sample.Timestamp <= now + wrongClock)
            .OrderBy(sample => sample.Timestamp)
            .ToList();
        var fresh = today.FindAll(sample => sample.Timestamp >= countedUntil);
        // Each pair's limit is rounded up, so the sum needs a limit of its own.
        var most = fresh.Count == 0 ? 0 : (int)((fresh[^1].Timestamp - fresh[0].Timestamp).TotalSeconds * FastestStepsPerSecond);
        var steps = Math.Min(most, fresh.Zip(fresh.Skip(1), Between).Sum());
        return (steps, today.Count > 0 && today[^1].Timestamp > countedUntil ? today[^1].Timestamp : countedUntil);
    }

    private static int Between(StepCountSample earlier, StepCountSample later) => (int)Math.Clamp(
        (long)later.StepCount - earlier.StepCount, 0, Math.Ceiling((later.Timestamp - earlier.Timestamp).TotalSeconds * FastestStepsPerSecond));
}
