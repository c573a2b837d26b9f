/*
 * Draws the Filled type of Image, which Draw hands to DrawFilled. With a sprite, it clips the
 * canvas to a wedge or a strip and lets DrawWhole paint the full picture through it. Without one,
 * DrawRing or DrawBar paints the shape directly. The clips are left on the canvas, since
 * Graphic.Paint restores it afterwards.
 */
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Filled images: a fraction of the sprite, or a plain bar or ring when there is no sprite.</summary>
public partial class Image
{
    private bool IsRadial => fill is FillMethod.Clockwise or FillMethod.Anticlockwise;

    /// <summary>
    /// In degrees, where Skia counts positive angles clockwise: a fill of 0.25 gives 90 or -90. It
    /// is meaningful only for the radial fills.
    /// </summary>
    private float Sweep => fillAmount * (fill == FillMethod.Clockwise ? 360 : -360);

    private void DrawFilled(SKCanvas canvas, Rect rect)
    {
        if (fillAmount <= 0)
            return;
        if (sprite == null)
        {
            // Unlike DrawBox this does not ask for HasColor, so an image with no colour set is
            // filled with its natural one.
            using var paint = new SKPaint { IsAntialias = true, Color = (Color * Tint).ToSkia() };
            if (IsRadial)
                DrawRing(canvas, rect, paint);
            else
                DrawBar(canvas, rect, paint);
            return;
        }
        // A full radial fill skips both branches and shows the sprite unclipped.
        if (IsRadial && fillAmount < 1)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(rect.Center.X, rect.Center.Y);
            // Skia's angle 0 points right, so -90 starts at the top. The enlarged oval puts the
            // arc beyond the corners, so only the wedge's straight edges cut the sprite.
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
        // The stroke lies half outside its circle, so the circle is smaller by one ring width: a
        // box of 100 with a ring of 10 gets a diameter of 90 and an outer edge of 100. A ring as
        // thick as the box draws nothing.
        var side = Math.Min(rect.Width, rect.Height) - ringWidth;
        if (side <= 0)
            return;
        var circle = SKRect.Create(rect.Center.X - side / 2, rect.Center.Y - side / 2, side, side);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = ringWidth;
        paint.StrokeCap = SKStrokeCap.Round;
        canvas.DrawArc(circle, -90, Sweep, false, paint);
    }

    private void DrawBar(SKCanvas canvas, Rect rect, SKPaint paint)
    {
        var radius = Math.Min(rect.Width, rect.Height) / 2;
        using var whole = rect.ToSkia(corners ?? radius);
        // Keeps the bar, including a part extended backwards, within the outline of the full bar.
        canvas.ClipRoundRect(whole, SKClipOperation.Intersect, true);
        var part = FilledPart(rect);
        if (corners != null)
        {
            canvas.DrawRect(part.ToSkia(), paint);
            return;
        }
        // A bar that is shorter than it is high is extended backwards, so that its end keeps its radius.
        var (backX, backY) = (Math.Max(0, 2 * radius - part.Width), Math.Max(0, 2 * radius - part.Height));
        // For a 200 by 20 bar filled from the left to 0.05, the part is 10 wide and the radius 10,
        // so it starts 10 earlier and becomes 20 wide.
        part = fill switch
        {
            FillMethod.Left => part with { X = part.X - backX, Width = part.Width + backX },
            FillMethod.Right => part with { Width = part.Width + backX },
            FillMethod.Top => part with { Y = part.Y - backY, Height = part.Height + backY },
            _ => part with { Height = part.Height + backY },
        };
        using var bar = part.ToSkia(radius);
        canvas.DrawRoundRect(bar, paint);
    }

    /// <summary>
    /// Y points down, so Top keeps its Y while Bottom moves it.
    /// </summary>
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
