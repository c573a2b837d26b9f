using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Paints a recorded screen without a graphics card: in horizontal bands, side by side.</summary>
public static class BandPainter
{
    private const int Bands = 8;

    /// <param name="picture">What was recorded at the same size.</param>
    /// <param name="info">How the pixels are kept.</param>
    /// <param name="pixels">Where the first row begins.</param>
    /// <param name="rowBytes">From one row to the next.</param>
    public static void Paint(SKPicture picture, SKImageInfo info, nint pixels, int rowBytes)
    {
        var rows = (info.Height + Bands - 1) / Bands;
        Parallel.For(0, Bands, band =>
        {
            var top = band * rows;
            if (top >= info.Height)
                return;
            using var part = SKSurface.Create(info.WithSize(info.Width, Math.Min(rows, info.Height - top)), pixels + top * rowBytes, rowBytes);
            part.Canvas.Clear(SKColors.Black);
            part.Canvas.Translate(0, -top);
            part.Canvas.DrawPicture(picture);
        });
    }
}
