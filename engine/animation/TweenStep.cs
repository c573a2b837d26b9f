namespace Trailvex.Engine;

/// <summary>The step of a frame that moves all playing tweens, the one started last at the end, so that it has the last word.</summary>
internal static class TweenStep
{
    private static readonly List<Tween> tweens = [];

    public static IEnumerable<Tween> Moving => tweens.Where(tween => tween.IsPlaying);

    /// <summary>Whether frames are needed at full rate.</summary>
    public static bool IsMoving => tweens.Exists(tween => tween.IsPlaying);

    public static void Add(Tween tween)
    {
        tweens.Remove(tween);
        tweens.Add(tween);
    }

    public static void Run()
    {
        foreach (var tween in tweens.ToArray())
        {
            if (tween.IsPlaying) tween.Step(tween.Unscaled ? Time.UnscaledDelta : Time.Delta);
        }
        tweens.RemoveAll(tween => !tween.IsPlaying);
    }

    /// <summary>Forgets all tweens at the end of the program, or of one test.</summary>
    public static void Reset() => tweens.Clear();
}
