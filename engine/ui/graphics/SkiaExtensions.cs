/*
 * Turns the engine's rectangles and corner radii into Skia's; the caller owns each round rectangle
 * and must dispose it.
 */
using SkiaSharp;

namespace Trailvex.Engine;

internal static class SkiaExtensions
{
    public static SKRect ToSkia(this Rect rect) => new(rect.XMin, rect.YMin, rect.XMax, rect.YMax);

    /// <summary>A box with round corners; radii that don't fit shrink together.</summary>
    public static SKRoundRect ToSkia(this Rect rect, Corners corners)
    {
        var rounded = new SKRoundRect();
        // Skia expects the radii clockwise from the top left.
        rounded.SetRectRadii(rect.ToSkia(), [Point(corners.TopLeft), Point(corners.TopRight), Point(corners.BottomRight), Point(corners.BottomLeft)]);
        return rounded;

        static SKPoint Point(float radius) => new(Math.Max(0, radius), Math.Max(0, radius));
    }
}
