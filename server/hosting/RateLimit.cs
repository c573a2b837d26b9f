using System.Collections.Concurrent;

namespace Trailvex.Server;

/// <summary>Applies a rate limit to each key separately.</summary>
public sealed class RateLimit<TKey>(RateRule rule, TimeProvider time) where TKey : notnull
{
    private const int FirstSweep = 10_000;

    private readonly ConcurrentDictionary<TKey, Queue<long>> uses = [];
    private int sweepAt = FirstSweep;

    internal int KeyCount => uses.Count;

    /// <summary>Counts one use; false when the key is at its limit.</summary>
    public bool TryTake(TKey key, out TimeSpan retryAfter)
    {
        var now = time.GetTimestamp();
        var recent = uses.GetOrAdd(key, static _ => new());
        lock (recent)
        {
            retryAfter = WaitOf(recent, now);
            if (retryAfter > TimeSpan.Zero)
                return false;
            recent.Enqueue(now);
        }
        if (uses.Count > sweepAt)
            Sweep(now);
        return true;
    }

    public bool TryTake(TKey key) => TryTake(key, out _);

    public bool IsUsedUp(TKey key)
    {
        if (!uses.TryGetValue(key, out var recent))
            return false;
        lock (recent)
            return WaitOf(recent, time.GetTimestamp()) > TimeSpan.Zero;
    }

    /// <summary>Whether anything still counts against the key.</summary>
    public bool IsInUse(TKey key)
    {
        if (!uses.TryGetValue(key, out var recent))
            return false;
        lock (recent)
            return WaitOf(recent, time.GetTimestamp()) > TimeSpan.Zero || recent.Count > 0;
    }

    /// <summary>Takes back the key's newest use.</summary>
    public void GiveBack(TKey key)
    {
        if (!uses.TryGetValue(key, out var recent))
            return;
        lock (recent)
        {
            for (var i = 1; i < recent.Count; i++)
                recent.Enqueue(recent.Dequeue());
            recent.TryDequeue(out _);
        }
    }

    private TimeSpan WaitOf(Queue<long> recent, long now)
    {
        while (recent.TryPeek(out var first) && time.GetElapsedTime(first, now) >= rule.Time)
            recent.Dequeue();
        return recent.Count < rule.Count ? TimeSpan.Zero : rule.Time - time.GetElapsedTime(recent.Peek(), now);
    }

    /// <summary>Removes the keys without recent uses. The next sweep comes when the number of keys has doubled.</summary>
    private void Sweep(long now)
    {
        foreach (var (key, recent) in uses)
            lock (recent)
                if (WaitOf(recent, now) == TimeSpan.Zero && recent.Count == 0)
                    uses.TryRemove(key, out _);
        sweepAt = Math.Max(FirstSweep, 2 * uses.Count);
    }
}
