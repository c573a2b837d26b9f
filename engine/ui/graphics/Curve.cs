/*
 * Interpolates between time-sorted keys with cubic Hermite pieces. Evaluate finds the two keys
 * around a time and blends their values with the tangents from Slope, which in turn combines the
 * Rise of the neighbouring segments.
 */
namespace Trailvex.Engine;

/// <summary>A value over time, smooth between its keys and constant beyond them.</summary>
public sealed class Curve(params IReadOnlyList<CurveKey> keys)
{
    public IReadOnlyList<CurveKey> Keys { get; } = [.. keys.OrderBy(key => key.Time)];
    public float Duration => Keys.Count == 0 ? 0 : Keys[^1].Time;

    public static Curve Linear(float from = 0, float to = 1) => new(new CurveKey(0, from), new CurveKey(1, to));

    public float Evaluate(float time)
    {
        if (Keys.Count == 0)
            return 0;
        // Ends on the first key later than the time, so a time exactly on a key starts the segment
        // after it and the span is above zero.
        var next = 0;
        while (next < Keys.Count && Keys[next].Time <= time)
            next++;
        if (next == 0)
            return Keys[0].Value;
        if (next == Keys.Count)
            return Keys[^1].Value;
        var (from, to) = (Keys[next - 1], Keys[next]);
        var span = to.Time - from.Time;
        var t = (time - from.Time) / span;
        var (square, cube) = (t * t, t * t * t);
        // The slopes are per unit of time, so the span scales them to the segment.
        return (2 * cube - 3 * square + 1) * from.Value + (cube - 2 * square + t) * span * Slope(next - 1)
            + (3 * square - 2 * cube) * to.Value + (cube - square) * span * Slope(next);
    }

    /// <summary>The tangent at a key; zero at a peak, so that the curve never overshoots its keys.</summary>
    private float Slope(int index)
    {
        // An end key has one segment and uses its rise on both sides, which makes the slope equal
        // to it.
        var before = index > 0 ? Rise(index - 1) : Rise(index);
        var after = index < Keys.Count - 1 ? Rise(index) : Rise(index - 1);
        if (before * after <= 0)
            return 0;
        // The harmonic mean stays near the flatter side: rises of 1 and 3 give 1.5, not 2.
        return 2 * before * after / (before + after);
    }

    private float Rise(int index) => (Keys[index + 1].Value - Keys[index].Value) / (Keys[index + 1].Time - Keys[index].Time);
}
