namespace Trailvex.Engine;

/// <summary>How soon the next frame should come: fast while something moves, slow while the screen is still.</summary>
internal sealed class FramePace(GameLoop loop)
{
    public const double Fast = 1 / 60.0;
    public const double Slow = 1 / 10.0;
    private const double FastAfterChange = 0.5;

    private double fastUntil;

    /// <summary>True when nothing moves, and neither input nor a new picture has come for a while.</summary>
    public bool IsStill => !loop.NeedsFrame && loop.Clock.Elapsed.TotalSeconds >= fastUntil;

    public void FrameDone(bool changed)
    {
        if (changed)
            fastUntil = loop.Clock.Elapsed.TotalSeconds + FastAfterChange;
    }

    public double SecondsToWait()
    {
        if (loop.HasPostedWork)
            return 0;
        var age = loop.Clock.FrameAge.TotalSeconds;
        var rest = IsStill ? Math.Clamp(loop.SecondsUntilDue() + age, Fast, Slow) : Fast;
        return Math.Max(0, rest - age);
    }
}
