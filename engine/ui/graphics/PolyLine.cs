/*
 * Strokes a path through a list of points, as a line or as dots. Draw and PointAt both walk the
 * segments and subtract their lengths from the distance wanted, so the drawn end matches the point
 * that PointAt reports for the same fraction. Points have y upwards, so Draw and DrawnArea negate
 * it for the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A line through points in local space, drawn from the first up to a fraction of its length.</summary>
public class PolyLine : Graphic
{
    private IReadOnlyList<Vector2> points = [];
    private float width = 1;
    private float fill = 1;
    private float dotGap;

    /// <summary>
    /// Lists and arrays compare by reference, so editing the current one and assigning it again is
    /// not noticed; assign a new list or call SetDirty.
    /// </summary>
    public IReadOnlyList<Vector2> Points { get => points; set => Change(ref points, value ?? []); }
    public float Width { get => width; set => Change(ref width, value); }

    /// <summary>Draws dots this far apart in place of a line; 0 is a line.</summary>
    public float DotGap { get => dotGap; set => Change(ref dotGap, value); }

    /// <summary>From 0 to 1.</summary>
    public float Fill { get => fill; set => Change(ref fill, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)); }

    /// <summary>The point at a fraction of the line's length.</summary>
    public Vector2 PointAt(float share)
    {
        if (points.Count == 0)
            return Vector2.Zero;
        var left = Length * Math.Clamp(share, 0, 1);
        for (var i = 1; i < points.Count; i++)
        {
            var step = Vector2.Distance(points[i - 1], points[i]);
            // Skips segments of zero length, which would divide by zero. For (0,0), (10,0),
            // (10,10) and 0.75, 15 of 20 remain at first, then 5 in the second segment, giving
            // (10,5).
            if (left <= step && step > 0)
                return Vector2.Lerp(points[i - 1], points[i], left / step);
            left -= step;
        }
        // Reached with a single point, with points that all coincide, or when rounding leaves a
        // small remainder.
        return points[^1];
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        if (points.Count < 2 || fill <= 0)
            return;
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X, -points[0].Y);
        var (left, end) = (Length * fill, PointAt(fill));
        for (var i = 1; i < points.Count; i++)
        {
            left -= Vector2.Distance(points[i - 1], points[i]);
            // The segment in which the length runs out ends at the partial point, and the loop
            // stops there.
            var point = left > 0 ? points[i] : end;
            path.LineTo(point.X, -point.Y);
            if (left <= 0)
                break;
        }
        using var line = path.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Color = (Color * Tint).ToSkia(),
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        // Dashes of zero length show only their round caps, which makes dots as wide as the line.
        using var dots = dotGap > 0 ? SKPathEffect.CreateDash([0, dotGap], 0) : null;
        paint.PathEffect = dots;
        canvas.DrawPath(line, paint);
    }

    /// <summary>
    /// Ignores the rectangle, since the points may lie outside it, and covers the full line
    /// whatever the fill.
    /// </summary>
    protected internal override Rect DrawnArea(Rect rect)
    {
        if (points.Count == 0)
            return default;
        var (min, max) = (points[0], points[0]);
        foreach (var point in points)
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        // The highest point becomes the top edge: y from 0 to 20 gives a top of -20 and a height
        // of 20. The expansion leaves room for the stroke and its caps.
        return new Rect(min.X, -max.Y, max.X - min.X, max.Y - min.Y).Expand(width);
    }

    /// <summary>
    /// Summed afresh at each read, so a draw computes it twice, once through PointAt.
    /// </summary>
    private float Length
    {
        get
        {
            var length = 0f;
            for (var i = 1; i < points.Count; i++)
                length += Vector2.Distance(points[i - 1], points[i]);
            return length;
        }
    }
}
