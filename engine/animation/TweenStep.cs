namespace Trailvex.Engine;

/// <summary>The step of a frame that moves all playing tweens, the one started last at the end, so that it has the last word.</summary>
internal static class TweenStep
{
    private static readonly List<Tween> tweens = [];
    private static float lastFrameWork;

    public static IEnumerable<Tween> Moving => tweens.Where(tween => tween.IsPlaying);

    /// <summary>Whether frames are needed at full rate.</summary>
    public static bool IsMoving => tweens.Exists(tween => tween.IsPlaying);

    /// <summary>Seconds of this frame for a movement that began in some earlier one, or in this.</summary>
    /// <remarks>
    /// It begins when its first picture is drawn: a long frame that builds a screen must not swallow the movement that shows it.
    /// </remarks>
    public static float SecondsSince(int startFrame, bool unscaled = false)
    {
        var seconds = unscaled ? Time.UnscaledDelta : Time.Delta;
        if (startFrame == Time.Frame)
            return 0;
        return startFrame == Time.Frame - 1 ? MathF.Max(0, seconds - lastFrameWork * (unscaled ? 1 : Time.Scale)) : seconds;
    }

    /// <summary>The picture of this frame is drawn.</summary>
    public static void EndFrame(TimeSpan work) => lastFrameWork = (float)work.TotalSeconds;

    public static void Add(Tween tween)
    {
        World.RequireMainThread();
        tweens.Remove(tween);
        tweens.Add(tween);
    }

    /// <summary>Two tweens must not pull at one value: those that moved it before let go.</summary>
    public static void Claim(Tween by, object target, string value)
    {
        var whole = by;
        while (whole.Owner != null)
            whole = whole.Owner;
        var isLater = false;
        foreach (var tween in tweens)
        {
            if (tween == whole)
                isLater = true;
            else if (tween.IsPlaying && (tween.HasBegun || !isLater))
                tween.Yield(target, value); // a later one that has yet to begin will claim it in its turn
        }
    }

    public static void Run()
    {
        foreach (var tween in tweens.ToArray())
        {
            if (tween.IsPlaying)
                tween.Step();
        }
        tweens.RemoveAll(tween => !tween.IsPlaying);
    }

    /// <summary>Forgets all tweens at the end of the program, or of one test.</summary>
    public static void Reset() => tweens.Clear();
}
