namespace Trailvex.Server;

/// <summary>Lets one caller in each period do recurring work, so that an idle service needs no timer for it.</summary>
internal sealed class Interval(TimeSpan period)
{
    private long next;

    public bool IsDue(DateTimeOffset now)
    {
        var due = Interlocked.Read(ref next);
        return now.UtcTicks >= due && Interlocked.CompareExchange(ref next, (now + period).UtcTicks, due) == due;
    }
}
