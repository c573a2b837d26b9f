using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Spreads drawing on the processor over its cores: the picture is recorded once and painted in horizontal bands.</summary>
internal static class BandPainter
{
    private static readonly int bands = Math.Min(8, Environment.ProcessorCount);

    /// <summary>False when the canvas has no pixels in memory: the graphics card draws it.</summary>
    public static bool TryDraw(SKCanvas canvas, Action<SKCanvas> draw)
    {
        using var pixels = bands > 1 ? canvas.Surface?.PeekPixels() : null;
        if (pixels == null || canvas.TotalMatrix != SKMatrix.Identity) return false;
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(pixels.Width, pixels.Height)));
        using var picture = recorder.EndRecording();
        Parallel.For(0, bands, band => Paint(picture, pixels, band));
        return true;
    }

    private static void Paint(SKPicture picture, SKPixmap pixels, int band)
    {
        var (top, end) = (pixels.Height * band / bands, pixels.Height * (band + 1) / bands);
        if (end == top) return;
        using var surface = SKSurface.Create(pixels.Info.WithSize(pixels.Width, end - top), pixels.GetPixels(0, top), pixels.RowBytes);
        surface.Canvas.Translate(0, -top);
        surface.Canvas.DrawPicture(picture);
    }
}
