namespace Trailvex.Server;

/// <summary>Lets so much pass at once, and grows back evenly.</summary>
/// <param name="most">What may pass at once.</param>
/// <param name="refill">The time in which a used-up allowance is whole again.</param>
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
