/*
 * Replaces the system clock with one that moves only on Advance or MoveTo, which fire due timers
 * on the calling thread in order of their due times. The list of timers and the current time are
 * shared between the clock and its timers, and the clock's gate guards both. A timer is in the
 * list only while it is armed.
 */
namespace Trailvex.Server.Tests;

/// <summary>A clock that stands still until a test moves it; timers and delays go off on the way.</summary>
public sealed class ServiceClock(DateTimeOffset start) : TimeProvider
{
    private readonly Lock gate = new();
    private readonly List<Timer> timers = [];
    private DateTimeOffset now = start;

    /// <summary>A Monday noon.</summary>
    public ServiceClock() : this(new(2026, 5, 4, 12, 0, 0, TimeSpan.Zero))
    {
    }

    /// <summary>
    /// One unit is one tick, so GetTimestamp can return plain ticks and elapsed times come out
    /// right.
    /// </summary>
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow()
    {
        lock (gate)
            return now;
    }

    public override long GetTimestamp() => GetUtcNow().Ticks;

    public void Advance(TimeSpan time) => MoveTo(GetUtcNow() + time);

    /// <summary>Each timer sees the moment that it was set for.</summary>
    public void MoveTo(DateTimeOffset target)
    {
        // The callback runs after TakeDue has released the gate, so other threads can use the
        // clock meanwhile. Timers that a callback sets within the target still fire in this loop.
        while (TakeDue(target) is { } timer)
            timer.Fire();
        lock (gate)
            now = target;
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        // A due time of zero doesn't fire here but on the next move of the clock.
        timer.Change(dueTime, period);
        return timer;
    }

    private Timer? TakeDue(DateTimeOffset target)
    {
        lock (gate)
        {
            if (timers.MinBy(timer => timer.Due) is not { } first || first.Due > target)
                return null;
            // An overdue timer must not turn time back: due at 12:00:05 with the clock at
            // 12:00:10, it fires at 12:00:10.
            now = first.Due > now ? first.Due : now;
            // The next due time counts from the last one. With 10 seconds for both due time and
            // period, an advance by 30 fires at 10, 20 and 30. A period of zero or infinity means
            // a single shot.
            if (first.Period > TimeSpan.Zero)
                first.Due += first.Period;
            else
                timers.Remove(first);
            return first;
        }
    }

    private sealed class Timer(ServiceClock clock, TimerCallback callback, object? state) : ITimer
    {
        public DateTimeOffset Due { get; set; }
        public TimeSpan Period { get; private set; }

        public void Fire() => callback(state);

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (clock.gate)
            {
                // Removing first keeps a timer from being listed twice; an infinite due time then
                // simply leaves it out, which is also how Dispose works.
                clock.timers.Remove(this);
                if (dueTime == Timeout.InfiniteTimeSpan)
                    return true;
                (Due, Period) = (clock.now + dueTime, period);
                clock.timers.Add(this);
                return true;
            }
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
