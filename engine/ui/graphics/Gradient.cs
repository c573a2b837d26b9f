/*
 * Evaluates a colour by blending the two keys around a position, and holds the end colours beyond
 * them. The keys are used in the order given, so they must be sorted by position.
 */
namespace Trailvex.Engine;

/// <summary>Colours by position from 0 to 1, running down a shape from its top.</summary>
public sealed record Gradient(IReadOnlyList<GradientKey> Keys)
{
    public Gradient(Color top, Color bottom) : this([new(0, top), new(1, bottom)]) { }

    public Color Evaluate(float position)
    {
        if (Keys.Count == 0)
            return Color.White;
        var next = 0;
        // Stops at the first key at or after the position, so the divisor below is above zero even
        // when two keys share a position to make a hard edge.
        while (next < Keys.Count && Keys[next].Position < position)
            next++;
        if (next == 0)
            return Keys[0].Color;
        if (next == Keys.Count)
            return Keys[^1].Color;
        var (from, to) = (Keys[next - 1], Keys[next]);
        return Color.Lerp(from.Color, to.Color, (position - from.Position) / (to.Position - from.Position));
    }

    /// <summary>
    /// Compares the keys themselves, as the generated equality would compare the list by reference.
    /// </summary>
    public bool Equals(Gradient? other) => other is not null && Keys.SequenceEqual(other.Keys);
    public override int GetHashCode() => Keys.Aggregate(17, (hash, key) => HashCode.Combine(hash, key));
}
