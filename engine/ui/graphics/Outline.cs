using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A line around the letters of a label, or else around its object with the corners of its shape.</summary>
public class Outline : Graphic
{
    private float width = 5;
    private float distance;

    public Outline() => RaycastTarget = false;

    public float Width { get => width; set => Change(ref width, value); }

    /// <summary>The gap between the object and the outline.</summary>
    public float Distance { get => distance; set => Change(ref distance, value); }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        if (GetComponent<Label>() is { Enabled: true } label)
        {
            label.DrawOutline(canvas, rect, width, Color * Tint);
            return;
        }
        var corners = GetComponent<Shape>()?.Style.Radius ?? default;
        var by = distance + width / 2;
        using var box = rect.Expand(by).ToSkia(new(Grow(corners.TopLeft), Grow(corners.TopRight), Grow(corners.BottomRight), Grow(corners.BottomLeft)));
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = (Color * Tint).ToSkia() };
        canvas.DrawRoundRect(box, paint);

        float Grow(float radius) => radius > 0 ? radius + by : 0;
    }

    protected internal override Rect DrawnArea(Rect rect) => rect.Expand(distance + width + 1);
}
