/*
 * Shakes a rectangle along a path of random offsets that the constructor draws once. The base
 * class calls Begin for the starting position, Show for each step and Clear on a kill. Show and
 * Clear both go through Shift, which keeps the last position it wrote in shown.
 */
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Adds a decaying offset to the rectangle's position, and removes it on completion or when killed.</summary>
internal sealed class ShakeTween : Tween
{
    private readonly RectTransform rect;
    private readonly float seconds;
    private readonly Vector2[] turns; // the offsets at which it changes direction; the first and last are zero
    private Vector2 origin;
    private Vector2 shown;

    public ShakeTween(RectTransform rect, float seconds, Vector2 strength, int vibrations, float randomness)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(seconds);
        ArgumentOutOfRangeException.ThrowIfNegative(vibrations);
        (this.rect, this.seconds, Target) = (rect, seconds, rect);
        // At least three points, so even a very short shake has one nonzero offset. 10 vibrations
        // over 0.5 seconds give six points, the inner four scaled by 1, 0.75, 0.5 and 0.25.
        turns = new Vector2[Math.Max(2, (int)(vibrations * seconds)) + 1];
        var angle = Randomness.Effects.NextSingle() * 360;
        for (var i = 1; i < turns.Length - 1; i++)
        {
            var (y, x) = MathF.SinCos(float.DegreesToRadians(angle));
            turns[i] = new Vector2(x, y) * strength * (1 - (i - 1f) / (turns.Length - 2));
            angle += 180 + randomness * (2 * Randomness.Effects.NextSingle() - 1);
        }
    }

    internal override float RoundLength => seconds;

    private protected override void Begin() => origin = shown = rect.AnchoredPosition;

    private protected override void Show(double share)
    {
        var way = Eased(share) * (turns.Length - 1);
        // At share 1 the index would be the last point, which has no successor; the clamp stays in
        // the final segment, whose end is zero.
        var last = Math.Clamp((int)way, 0, turns.Length - 2);
        Shift(Vector2.Lerp(turns[last], turns[last + 1], way - last));
    }

    private protected override void Clear()
    {
        if (HasBegun && rect.Exists())
            Shift(Vector2.Zero);
    }

    /// <summary>
    /// A move from outside survives the shake: if 103 was shown and the rectangle is now at 150,
    /// offsets count from 150.
    /// </summary>
    private void Shift(Vector2 offset)
    {
        if (rect.AnchoredPosition != shown)
            origin = rect.AnchoredPosition; // something else has moved the rectangle
        rect.AnchoredPosition = shown = origin + offset;
    }
}
