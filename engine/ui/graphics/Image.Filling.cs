using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Shows only a share of the picture, or a plain bar or ring of that length.</summary>
public partial class Image
{
    private bool IsRadial => fill is FillMethod.Clockwise or FillMethod.Anticlockwise;

    private float Sweep => fillAmount * (fill == FillMethod.Clockwise ? 360 : -360);

    private void DrawFilled(SKCanvas canvas, Rect rect)
    {
        if (fillAmount <= 0) return;
        if (sprite == null)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = (Color * Tint).ToSkia() };
            if (IsRadial) DrawRing(canvas, rect, paint);
            else DrawBar(canvas, rect, paint);
            return;
        }
        if (IsRadial && fillAmount < 1)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(rect.Center.X, rect.Center.Y);
            slice.ArcTo(rect.Expand(Math.Max(rect.Width, rect.Height)).ToSkia(), -90, Sweep, false);
            slice.Close();
            using var path = slice.Detach();
            canvas.ClipPath(path, SKClipOperation.Intersect, true);
        }
        else if (!IsRadial)
        {
            canvas.ClipRect(FilledPart(rect).ToSkia(), SKClipOperation.Intersect, true);
        }
        DrawWhole(canvas, rect);
    }

    private void DrawRing(SKCanvas canvas, Rect rect, SKPaint paint)
    {
        var side = Math.Min(rect.Width, rect.Height) - ringWidth;
        if (side <= 0) return;
        var circle = SKRect.Create(rect.Center.X - side / 2, rect.Center.Y - side / 2, side, side);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = ringWidth;
        paint.StrokeCap = SKStrokeCap.Round;
        canvas.DrawArc(circle, -90, Sweep, false, paint);
    }

    /// <summary>Its end is as round as its start, also while it is shorter than high.</summary>
    private void DrawBar(SKCanvas canvas, Rect rect, SKPaint paint)
    {
        var radius = Math.Min(rect.Width, rect.Height) / 2;
        using var whole = rect.ToSkia(radius);
        canvas.ClipRoundRect(whole, SKClipOperation.Intersect, true);
        var part = FilledPart(rect);
        var back = fill is FillMethod.Left or FillMethod.Right
            ? Math.Max(0, 2 * radius - part.Width) * (fill == FillMethod.Left ? 1 : -1)
            : Math.Max(0, 2 * radius - part.Height) * (fill == FillMethod.Top ? 1 : -1);
        if (fill is FillMethod.Left) part = part with { X = part.X - back, Width = part.Width + back };
        else if (fill is FillMethod.Right) part = part with { Width = part.Width - back };
        else if (fill is FillMethod.Top) part = part with { Y = part.Y - back, Height = part.Height + back };
        else part = part with { Height = part.Height - back };
        using var bar = part.ToSkia(radius);
        canvas.DrawRoundRect(bar, paint);
    }

    private Rect FilledPart(Rect rect)
    {
        var (width, height) = (rect.Width * fillAmount, rect.Height * fillAmount);
        return fill switch
        {
            FillMethod.Left => rect with { Width = width },
            FillMethod.Right => rect with { X = rect.XMax - width, Width = width },
            FillMethod.Top => rect with { Height = height },
            FillMethod.Bottom => rect with { Y = rect.YMax - height, Height = height },
            _ => rect,
        };
    }
}
