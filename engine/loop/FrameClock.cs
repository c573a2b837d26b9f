namespace Trailvex.Engine;

/// <summary>The clock of one frame context. It advances once a frame, by the real time since the previous frame.</summary>
public sealed class FrameClock(TimeProvider source)
{
    private readonly long started = source.GetTimestamp();
    private readonly DateTimeOffset startedAt = source.GetUtcNow();
    private TimeSpan frameStart;

    /// <summary>Scaled seconds of this frame.</summary>
    public float Delta { get; private set; }

    public float UnscaledDelta { get; private set; }

    /// <summary>1 is normal speed; 0 stops scaled waits and tweens.</summary>
    public float Scale
    {
        get;
        set => field = value >= 0 && float.IsFinite(value)
            ? value
            : throw new ArgumentOutOfRangeException(nameof(value), value, "Time can't run backwards.");
    } = 1;

    public int Frame { get; private set; }

    /// <summary>Time since this clock was made, also between frames.</summary>
    public TimeSpan Elapsed => source.GetElapsedTime(started);

    public DateTimeOffset UtcNow => source.GetUtcNow();

    /// <summary>UTC when this clock was made, plus the time since. It only goes forward, also when the system's clock is set.</summary>
    public DateTimeOffset SteadyUtcNow => startedAt + Elapsed;

    public TimeZoneInfo Zone => source.LocalTimeZone;

    /// <summary>The sum of the scaled deltas of all frames so far.</summary>
    internal TimeSpan ScaledTotal { get; private set; }

    internal TimeSpan UnscaledTotal { get; private set; }

    /// <summary>Time since this frame began.</summary>
    internal TimeSpan FrameAge => Elapsed - frameStart;

    internal void BeginFrame()
    {
        var now = Elapsed;
        var passed = now - frameStart;
        var scaled = Scale == 1 ? passed : passed * Scale;
        frameStart = now;
        Frame++;
        UnscaledTotal += passed;
        ScaledTotal += scaled;
        UnscaledDelta = (float)passed.TotalSeconds;
        Delta = (float)scaled.TotalSeconds;
    }
}
