/*
 * Draws the shadow as a blurred bitmap, which Blur renders once and keeps by size, radius and blur
 * in whole pixels. Small boxes get a bitmap of their full size, larger ones a small bitmap whose
 * middle is stretched. Draw can leave the canvas with another matrix and clip, so the caller must
 * save the canvas before and restore it after.
 */
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Draws blurred box shadows from a cache of bitmaps.</summary>
internal static class SoftShadow
{
    private const int MostRemembered = 64;

    /// <summary>Up to this area in pixels, a box's shadow is cached whole.</summary>
    private const int SmallBox = 40_000;

    private static readonly Color color = Color.Parse("#0B24298C");
    private static readonly Dictionary<(int Width, int Height, int Radius, int Blur), SKImage> known = [];

    public static void Draw(SKCanvas canvas, Rect rect, float radius, float blur, float alpha)
    {
        // Snap to whole pixels where possible: that is many times faster, and half a pixel is invisible on a soft edge.
        var matrix = canvas.TotalMatrix;
        // Only a matrix that scales and moves can be applied to the box beforehand. Under rotation
        // or skew the canvas keeps its matrix, and sizes stay in local units with a scale of 1.
        var onPixels = matrix is { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 };
        var scale = onPixels ? matrix.ScaleX : 1;
        var box = onPixels ? SKRectI.Round(matrix.MapRect(rect.ToSkia())) : SKRectI.Round(rect.ToSkia());
        if (onPixels)
            canvas.ResetMatrix();

        var drop = (int)MathF.Round(blur * scale * 0.36f);
        // Blur uses half the blur as sigma, so this margin is about three sigma, where the shadow
        // has all but faded: a blur of 20 gives 30.
        var margin = (int)MathF.Ceiling(blur * scale * 1.5f);
        var corner = Math.Min((int)MathF.Round(radius * scale), Math.Min(box.Width, box.Height) / 2);
        var place = new SKRect(box.Left - margin, box.Top - margin + drop, box.Right + margin, box.Bottom + margin + drop);
        // The bitmap already holds the shadow's colour; white leaves it as it is and only the
        // alpha counts.
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255)) };
        if (box.Width * box.Height <= SmallBox)
        {
            var whole = Blur(box.Width, box.Height, corner, (int)MathF.Ceiling(blur * scale), margin);
            canvas.DrawImage(whole, place, new SKSamplingOptions(onPixels ? SKFilterMode.Nearest : SKFilterMode.Linear), paint);
            return;
        }

        // A large shadow is stretched as a nine-patch, without the part hidden under the box.
        var edge = 2 * (margin + corner) + 1;
        // A margin of 30 and a corner of 10 give an edge of 81 and an image 141 wide. Its middle
        // pixel, 70, lies beyond the reach of both corners, so it can be stretched.
        var image = Blur(Math.Min(box.Width, edge), Math.Min(box.Height, edge), corner, (int)MathF.Ceiling(blur * scale), margin);
        // Shrunk by the corner, so that the shadow still shows behind the box's round corners.
        var hidden = box;
        hidden.Inflate(-corner, -corner);
        canvas.ClipRect(hidden, SKClipOperation.Difference);
        var (middleX, middleY) = (image.Width / 2, image.Height / 2);
        canvas.DrawImageNinePatch(image, new(middleX, middleY, middleX + 1, middleY + 1), place, SKFilterMode.Nearest, paint);
    }

    private static SKImage Blur(int width, int height, int radius, int blur, int margin)
    {
        var key = (width, height, radius, blur);
        if (known.TryGetValue(key, out var image))
            return image;
        if (known.Count >= MostRemembered)
            known.Clear();
        using var surface = SKSurface.Create(new SKImageInfo(width + 2 * margin, height + 2 * margin, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2f);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = soft, Color = color.ToSkia() };
        surface.Canvas.DrawRoundRect(margin, margin, width, height, radius, radius, paint);
        return known[key] = surface.Snapshot();
    }
}
