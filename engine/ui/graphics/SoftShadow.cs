using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Blurs a box once for each kind of shadow, and stretches its middle afterwards.</summary>
internal static class SoftShadow
{
    private const int MostRemembered = 64;

    private static readonly Color color = Color.Parse("#0B24298C");
    private static readonly Dictionary<(int Width, int Height, int Radius, int Blur), SKImage> known = [];

    public static void Draw(SKCanvas canvas, Rect rect, float radius, float blur, float alpha)
    {
        // Beyond the margin nothing is left of the blur, outside as well as inside.
        var margin = (int)MathF.Ceiling(blur * 1.5f);
        var corner = margin + (int)MathF.Ceiling(Math.Min(radius, Math.Min(rect.Width, rect.Height) / 2));
        var stretchesX = rect.Width > 2 * corner + 1;
        var stretchesY = rect.Height > 2 * corner + 1;
        var width = stretchesX ? 2 * corner + 1 : Math.Max(1, (int)rect.Width);
        var height = stretchesY ? 2 * corner + 1 : Math.Max(1, (int)rect.Height);
        var image = Blur(width, height, (int)radius, (int)MathF.Ceiling(blur), margin);

        var drop = blur * 0.36f;
        var target = new SKRect(rect.XMin - margin, rect.YMin - margin + drop, rect.XMax + margin, rect.YMax + margin + drop);
        using var paint = new SKPaint { Color = color.WithAlpha(color.A * alpha).ToSkia() };
        var (middleX, middleY) = (margin + width / 2, margin + height / 2);
        canvas.DrawImageNinePatch(image, new(middleX, middleY, middleX + 1, middleY + 1), target, SKFilterMode.Linear, paint);
    }

    private static SKImage Blur(int width, int height, int radius, int blur, int margin)
    {
        var key = (width, height, radius, blur);
        if (known.TryGetValue(key, out var image)) return image;
        if (known.Count >= MostRemembered) known.Clear();
        using var surface = SKSurface.Create(new SKImageInfo(width + 2 * margin, height + 2 * margin, SKColorType.Alpha8, SKAlphaType.Premul));
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2f);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = soft };
        surface.Canvas.DrawRoundRect(margin, margin, width, height, radius, radius, paint);
        return known[key] = surface.Snapshot();
    }
}
