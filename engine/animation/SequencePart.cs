namespace Trailvex.Engine;

/// <summary>One tween or callback of a sequence.</summary>
internal sealed class SequencePart(double start, Tween? tween, Action? call)
{
    private bool reached;

    public Tween? Tween => tween;

    /// <summary>True for a callback, and for a tween that is killed or whose target is destroyed.</summary>
    public bool IsIdle => tween is null or { IsActive: false } or { IsOrphaned: true };

    /// <param name="time">Seconds into the sequence's current loop.</param>
    public void GoTo(double time, bool forwards)
    {
        if (forwards)
            GoOn(time);
        else
            GoBack(time);
    }

    private void GoOn(double time)
    {
        if (time < start - Tween.Tolerance)
            return;
        if (tween is { IsActive: true, IsComplete: false })
        {
            if (tween.IsOrphaned)
                tween.Kill();
            else
                tween.MoveTo(time - start);
        }
        if (!reached)
            call?.Invoke();
        reached = true;
    }

    private void GoBack(double time)
    {
        if (!reached || time - start >= (tween?.Duration ?? 0) && time > start)
            return;
        reached = time > start;
        if (tween is not { IsActive: true })
            return;
        if (tween.IsOrphaned)
            tween.Kill();
        else if (reached)
            tween.MoveTo(time - start);
        else
            tween.GoToStart();
    }
}
