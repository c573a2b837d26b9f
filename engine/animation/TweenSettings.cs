namespace Trailvex.Engine;

/// <summary>The settings of a tween or sequence. Each returns it, so that they can be chained.</summary>
public static class TweenSettings
{
    /// <summary>The default is <see cref="Ease.OutQuad"/> for a tween and linear for a sequence.</summary>
    public static T SetEase<T>(this T tween, Ease ease) where T : Tween
    {
        tween.Easing = time => ease.At(time);
        return tween;
    }

    /// <summary>A curve over the time from 0 to 1.</summary>
    public static T SetEase<T>(this T tween, Curve curve) where T : Tween
    {
        ArgumentNullException.ThrowIfNull(curve);
        tween.Easing = curve.Evaluate;
        return tween;
    }

    public static T SetDelay<T>(this T tween, float seconds) where T : Tween
    {
        ArgumentOutOfRangeException.ThrowIfNegative(seconds);
        CheckFree(tween);
        tween.Delay = seconds;
        return tween;
    }

    /// <param name="count">-1 loops endlessly.</param>
    /// <param name="yoyo">Every second loop runs backwards; otherwise each restarts from the start values.</param>
    public static T SetLoops<T>(this T tween, int count, bool yoyo = false) where T : Tween
    {
        if (count is 0 or < -1)
            throw new ArgumentOutOfRangeException(nameof(count), count, "Give a number of rounds, or -1 for ever.");
        CheckFree(tween);
        tween.Loops = count;
        tween.Yoyo = yoyo;
        return tween;
    }

    /// <summary>The key for <see cref="Tween.Kill(object, bool)"/>. If the target is an engine object, destroying it kills the tween.</summary>
    public static T SetTarget<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    public static T SetId<T>(this T tween, object id) where T : Tween
    {
        tween.Id = id;
        return tween;
    }

    /// <summary>Whether it is killed when complete, as it is by default. Switch that off to restart it later.</summary>
    public static T SetAutoKill<T>(this T tween, bool kill) where T : Tween
    {
        tween.AutoKill = kill;
        return tween;
    }

    /// <summary>Treats the duration as a speed in units per second.</summary>
    public static T SetSpeedBased<T>(this T tween) where T : Tween
    {
        CheckFree(tween);
        tween.SpeedBased = true;
        return tween;
    }

    /// <summary>Ignores the time scale.</summary>
    internal static T SetUnscaled<T>(this T tween) where T : Tween
    {
        tween.Unscaled = true;
        return tween;
    }

    /// <summary>Called at the first start only.</summary>
    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.Started += action;
        return tween;
    }

    /// <summary>Called each time the tween completes.</summary>
    public static T OnComplete<T>(this T tween, Action action) where T : Tween
    {
        tween.Completed += action;
        return tween;
    }

    /// <summary>Called after every step.</summary>
    public static T OnUpdate<T>(this T tween, Action action) where T : Tween
    {
        tween.Updated += action;
        return tween;
    }

    public static T OnKill<T>(this T tween, Action action) where T : Tween
    {
        tween.Killed += action;
        return tween;
    }

    private static void CheckFree(Tween tween)
    {
        if (tween.Owner != null)
            throw new InvalidOperationException("The length of a tween inside a sequence is fixed.");
    }
}
