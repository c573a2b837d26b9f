/*
 * Places tweens, pauses and callbacks on one time axis and moves them all by the sequence's own
 * progress. The building methods give each part a start time and extend the length, which is
 * possible only until the sequence begins or joins another one. After that, Show turns progress
 * into a time and sends the parts there.
 */
namespace Trailvex.Engine;

/// <summary>Plays tweens, pauses and callbacks in sequence and in parallel.</summary>
public sealed class Sequence : Tween
{
    private readonly List<SequencePart> parts = [];
    private float length;
    /// <summary>
    /// Where Join puts its tween. After a pause of 1 second, an appended tween of 2 starts at 1 and
    /// ends at 3; a joined one of 5 also starts at 1, so the next Append starts at 6.
    /// </summary>
    private float lastStart;
    /// <summary>
    /// The eased progress of the latest Show. It tells the direction of the next one, and a changed
    /// value reveals that a callback has moved the sequence.
    /// </summary>
    private double shown;

    internal override float RoundLength => length;

    /// <summary>Plays a tween after everything so far.</summary>
    public Sequence Append(Tween tween) => Add(tween, length);

    /// <summary>Plays a tween in parallel with the one appended last.</summary>
    public Sequence Join(Tween tween) => Add(tween, lastStart);

    public Sequence AppendInterval(float seconds)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(seconds);
        CheckOpen();
        lastStart = length;
        length += seconds;
        return this;
    }

    /// <summary>The callback runs once in each loop that plays forwards.</summary>
    public Sequence AppendCallback(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        CheckOpen();
        lastStart = length;
        parts.Add(new(length, null, () => Call(action)));
        return this;
    }

    /// <summary>
    /// TrueForAll holds for an empty list, so without the first test a sequence of pauses alone
    /// would count as orphaned.
    /// </summary>
    internal override bool IsOrphaned => base.IsOrphaned || parts.Exists(part => part.Tween != null) && parts.TrueForAll(part => part.IsIdle);

    internal override void Claim()
    {
        foreach (var part in parts)
            part.Tween?.Claim();
    }

    internal override void Yield(object target, string value)
    {
        foreach (var part in parts)
            part.Tween?.Yield(target, value);
    }

    private protected override void Begin() { }

    private protected override void Show(double share)
    {
        // An ease such as OutBack exceeds 1, but there is no time beyond the sequence's end.
        var target = Math.Clamp(Eased(share), 0, 1);
        var forwards = target >= shown;
        shown = target;
        for (var i = 0; i < parts.Count; i++)
        {
            // Backwards, the parts are visited from last to first, undoing them in reverse order.
            parts[forwards ? i : ^(i + 1)].GoTo(target * (double)length, forwards);
            if (!IsActive || shown != target)
                return; // a callback has killed or restarted the sequence
        }
    }

    private protected override void Clear()
    {
        foreach (var part in parts)
            part.Tween?.Kill();
    }

    private Sequence Add(Tween tween, float start)
    {
        ArgumentNullException.ThrowIfNull(tween);
        CheckOpen();
        if (tween.Owner != null || !tween.IsActive)
            throw new ArgumentException("The tween is killed or belongs to another sequence.", nameof(tween));
        if (tween.Loops < 0 || tween.SpeedBased)
            throw new ArgumentException("A sequence takes only tweens of a known length.", nameof(tween));
        tween.Pause();
        tween.Owner = this;
        // The tween's delay moves only its own start: with a delay of 0.5 at 2 it begins at 2.5,
        // while lastStart stays 2 for the next Join.
        parts.Add(new(start + tween.Delay, tween, null));
        lastStart = start;
        length = Math.Max(length, start + tween.Delay + tween.Duration);
        return this;
    }

    private void CheckOpen()
    {
        if (HasBegun || Owner != null)
            throw new InvalidOperationException("A sequence can't grow after its start.");
    }
}
