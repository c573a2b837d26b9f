/*
 * Moves a value from what the getter returns in Begin to a fixed end, writing each mix through the
 * setter in Show. The first Show claims the property through TweenStep, which calls Yield on
 * competing tweens. A tween that has yielded keeps its time and callbacks running but writes
 * nothing until Claim clears both flags, as on a rewind.
 */
namespace Trailvex.Engine;

/// <summary>Animates one value of any type that can be interpolated.</summary>
internal sealed class ValueTween<T> : Tween
{
    private readonly Func<T> get;
    private readonly Action<T> set;
    private readonly T end;
    private readonly float seconds;
    private readonly Func<T, T, float, T> mix;
    private readonly Func<T, T, float> distance;
    private T? first;
    private bool hasClaimed;
    private bool hasYielded;
    private float? length; // the duration of a speed-based tween, known once it starts

    public ValueTween(Func<T> get, Action<T> set, T end, float seconds, Func<T, T, float, T> mix, Func<T, T, float> distance)
    {
        ArgumentNullException.ThrowIfNull(get);
        ArgumentNullException.ThrowIfNull(set);
        ArgumentOutOfRangeException.ThrowIfNegative(seconds);
        (this.get, this.set, this.end, this.seconds, this.mix, this.distance) = (get, set, end, seconds, mix, distance);
        Easing = time => Ease.OutQuad.At(time);
    }

    /// <summary>
    /// When speed-based, seconds holds units per second: 0 to 100 at 50 takes 2 seconds. Begin
    /// fixes the length, because the distance from the current value changes while the tween writes
    /// it.
    /// </summary>
    internal override float RoundLength => SpeedBased ? length ?? distance(get(), end) / seconds : seconds;

    private protected override void Begin()
    {
        first = get();
        if (SpeedBased)
            length = distance(first, end) / seconds;
    }

    private protected override void Show(double share)
    {
        if (hasYielded)
            return;
        // Custom tweens have no Value, so they neither claim nor yield.
        if (!hasClaimed && Value != null && Target != null)
            TweenStep.Claim(this, Target, Value);
        hasClaimed = true;
        set(mix(first!, end, Eased(share)));
    }

    internal override void Claim() => hasClaimed = hasYielded = false;

    internal override void Yield(object target, string value) => hasYielded |= Value == value && Target == target;
}
