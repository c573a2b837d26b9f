/*
 * Draws one box from back to front: shadow, ring, kerb, face, border. The constructor builds the
 * Skia objects that depend only on style and rectangle, while Draw takes what may change between
 * frames: colours and sink. Shape asks Serves before it draws, and disposes and replaces this
 * object when the answer is no. Draw moves the canvas down by the sink for face and border, and
 * that shift is still in force when it returns.
 */
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The cached drawing resources of a shape of one style and size.</summary>
internal sealed class ShapePaint : IDisposable
{
    private const float RingGap = 4;
    private const float RingWidth = 5;

    /// <summary>The margin that the ring needs around the box.</summary>
    public const float RingRoom = RingGap + RingWidth;

    private readonly ShapeStyle style;
    private readonly Rect rect;
    private readonly SKRoundRect box;
    private readonly SKRoundRect? border;
    private readonly SKShader? gradient;

    public ShapePaint(ShapeStyle style, Rect rect)
    {
        (this.style, this.rect) = (style, rect);
        box = rect.ToSkia(style.Radius);
        if (style is { BorderWidth: > 0, Border.A: > 0 })
            border = InsetBorder();
        if (style.Gradient is { Keys.Count: > 0 } colors)
            gradient = SKShader.CreateLinearGradient(new(0, rect.YMin), new(0, rect.YMax),
                [.. colors.Keys.Select(key => key.Color.ToSkia())], [.. colors.Keys.Select(key => key.Position)], SKShaderTileMode.Clamp);
    }

    /// <summary>
    /// Compares styles by reference, which is cheaper than a record's comparison by value; an equal
    /// but separate style just leads to a rebuild.
    /// </summary>
    public bool Serves(ShapeStyle otherStyle, Rect otherRect) => rect == otherRect && ReferenceEquals(style, otherStyle);

    public void Dispose()
    {
        box.Dispose();
        border?.Dispose();
        gradient?.Dispose();
    }

    /// <summary>Draws the shape with this face colour; the other parts take its opacity.</summary>
    public void Draw(SKCanvas canvas, Color face, Color tint, float sink)
    {
        face *= tint;
        // Shadow, ring, kerb and border fade with the face: a fill alpha of 0.8 drawn at 0.4 gives
        // them 0.5. A clear fill would divide by zero, so the tint's own alpha stays.
        if (style.Fill.A > 0)
            tint = tint.WithAlpha(Math.Min(1, face.A / style.Fill.A));
        if (style.Shadow > 0)
        {
            // SoftShadow may reset the matrix and narrow the clip, which would misplace and cut
            // all that follows.
            var layers = canvas.Save();
            SoftShadow.Draw(canvas, rect, Math.Max(style.Radius.TopLeft, style.Radius.BottomLeft), style.Shadow, tint.A);
            canvas.RestoreToCount(layers);
        }
        using var paint = new SKPaint { IsAntialias = true };
        if (style.Ring.A > 0)
            DrawRing(canvas, paint, tint);
        // With a kerb of 6 and a sink of 2, the kerb is drawn 6 down, then the canvas goes back 4,
        // so the face lies 2 down. From a sink of 6 on, no kerb shows.
        if (style is { KerbHeight: > 0, Kerb.A: > 0 } && sink < style.KerbHeight)
        {
            paint.Color = (style.Kerb * tint).ToSkia();
            canvas.Translate(0, style.KerbHeight);
            canvas.DrawRoundRect(box, paint);
            canvas.Translate(0, sink - style.KerbHeight);
        }
        else if (sink != 0)
        {
            canvas.Translate(0, sink);
        }
        if (gradient != null || face.A > 0)
        {
            paint.Color = (gradient != null ? tint : face).ToSkia();
            paint.Shader = gradient;
            canvas.DrawRoundRect(box, paint);
            // The border shares this paint and would otherwise be stroked with the gradient.
            paint.Shader = null;
        }
        if (border == null)
            return;
        paint.Color = (style.Border * tint).ToSkia();
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = style.BorderWidth;
        using var dashes = style.BorderDash > 0 ? SKPathEffect.CreateDash([style.BorderDash, style.BorderDash], 0) : null;
        paint.PathEffect = dashes;
        canvas.DrawRoundRect(border, paint);
    }

    /// <summary>Draws the ring around face and kerb, with a gap.</summary>
    private void DrawRing(SKCanvas canvas, SKPaint paint, Color tint)
    {
        // The stroke's middle lies 4 + 2.5 = 6.5 outside the box, so the ring covers 4 to 9, which
        // is just RingRoom.
        const float Way = RingGap + RingWidth / 2;
        using var ring = (rect with { Height = rect.Height + style.KerbHeight }).ToSkia(style.Radius);
        ring.Inflate(Way, Way);
        paint.Color = (style.Ring * tint).ToSkia();
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, RingWidth);
        canvas.DrawRoundRect(ring, paint);
        paint.Style = SKPaintStyle.Fill;
    }

    /// <summary>The middle of the border line, which lies inside the box.</summary>
    private SKRoundRect InsetBorder()
    {
        var inset = new SKRoundRect(box);
        inset.Deflate(style.BorderWidth / 2, style.BorderWidth / 2);
        return inset;
    }
}
