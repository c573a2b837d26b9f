namespace Trailvex.Engine;

/// <summary>The frame step that advances all playing tweens in the order they were started, so that the latest one wins.</summary>
internal static class TweenStep
{
    private static readonly List<Tween> tweens = [];
    private static float lastFrameWork;

    public static IEnumerable<Tween> Moving => tweens.Where(tween => tween.IsPlaying);

    /// <summary>Whether frames are needed at full rate.</summary>
    public static bool IsMoving => tweens.Exists(tween => tween.IsPlaying);

    /// <summary>The delta time for an animation that started in <paramref name="startFrame"/>.</summary>
    /// <remarks>An animation starts when its first frame is drawn, so a long frame that builds a screen does not skip the screen's transition.</remarks>
    public static float SecondsSince(int startFrame, bool unscaled = false)
    {
        var seconds = unscaled ? Time.UnscaledDelta : Time.Delta;
        if (startFrame == Time.Frame)
            return 0;
        return startFrame == Time.Frame - 1 ? MathF.Max(0, seconds - lastFrameWork * (unscaled ? 1 : Time.Scale)) : seconds;
    }

    /// <summary>Records how long this frame's work took, once it is drawn.</summary>
    public static void EndFrame(TimeSpan work) => lastFrameWork = (float)work.TotalSeconds;

    public static void Add(Tween tween)
    {
        World.RequireMainThread();
        tweens.Remove(tween);
        tweens.Add(tween);
    }

    /// <summary>Makes earlier tweens of the same property stop animating it.</summary>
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
                tween.Yield(target, value); // a later tween that has not started yet will claim it then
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

    /// <summary>Drops all tweens at the end of the program or of a test.</summary>
    public static void Reset() => tweens.Clear();
}
