namespace Trailvex.Server;

/// <summary>A token bucket.</summary>
/// <param name="most">The capacity: the largest burst.</param>
/// <param name="refill">The time in which an empty bucket refills.</param>
internal sealed class Allowance(double most, TimeSpan refill, TimeProvider time)
{
    private double used;
    private long last = time.GetTimestamp();

    public bool TryTake(double amount = 1)
    {
        var now = time.GetTimestamp();
        used = Math.Max(0, used - most * (time.GetElapsedTime(last, now) / refill));
        last = now;
        if (used + amount > most)
            return false;
        used += amount;
        return true;
    }
}
