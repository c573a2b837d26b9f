using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Renders a recorded frame on the CPU, in horizontal bands in parallel.</summary>
public static class BandPainter
{
    private const int Bands = 8;

    /// <param name="picture">The frame, recorded at the same size.</param>
    /// <param name="info">The size and pixel format.</param>
    /// <param name="pixels">The address of the first row.</param>
    /// <param name="rowBytes">The stride.</param>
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
