/*
 * Fixes an end time on the chosen clock and is over once that clock reaches it.
 */
namespace Trailvex.Engine;

internal sealed class DelayWait : FrameWait
{
    private readonly FrameClock clock;
    private readonly DelayKind kind;
    private readonly TimeSpan end;

    public DelayWait(FrameClock clock, TimeSpan time, DelayKind kind, CancellationToken token) : base(token)
    {
        this.clock = clock;
        this.kind = kind;
        var now = Now;
        // A sum beyond the range of TimeSpan would throw, so the end is capped.
        end = time < TimeSpan.MaxValue - now ? now + time : TimeSpan.MaxValue;
    }

    private TimeSpan Now => kind switch
    {
        DelayKind.Scaled => clock.ScaledTotal,
        DelayKind.Unscaled => clock.UnscaledTotal,
        _ => clock.Elapsed,
    };

    protected override bool IsOver() => Now >= end;

    protected override double SecondsLeft()
    {
        var left = (end - Now).TotalSeconds;
        if (kind == DelayKind.Real)
            return Math.Max(0, left);
        // Converts to real seconds: 3 scaled seconds at scale 0.5 take 6, and at scale 0
        // infinitely many.
        if (kind == DelayKind.Scaled && left > 0)
            left /= clock.Scale;
        // Frame totals stand still between frames, so the time since the frame began comes off
        // here; Elapsed already includes it.
        return Math.Max(0, left - clock.FrameAge.TotalSeconds);
    }
}
