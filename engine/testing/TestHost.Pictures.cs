using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Visible texts and screenshots.</summary>
public sealed partial class TestHost
{
    private SKBitmap? canvas;

    /// <summary>How many frames a window would have drawn so far.</summary>
    public int FramesDrawn => window.FramesDrawn;

    /// <summary>All visible texts, top to bottom, one a line.</summary>
    public string Texts()
    {
        using var main = loop.Enter();
        UiFrame.Layout();
        return string.Join('\n', ScreenReport.Texts());
    }

    /// <summary>Whether a visible line of text is exactly this one.</summary>
    public bool Sees(string text) => Texts().Split('\n').Contains(text);

    /// <summary>A screenshot, rendered on the CPU so that it has the same pixels on every machine.</summary>
    public byte[] Png()
    {
        using var main = loop.Enter();
        UiFrame.Layout();
        return UiFrame.Png();
    }

    /// <summary>
    /// Compares the screen with the picture of that name in <c>tests/pictures</c>. With <c>UPDATE_PICTURES=1</c> the
    /// screen becomes the picture.
    /// </summary>
    public void ExpectPicture(string name) => GoldenPicture.Expect(name, Png());

    /// <summary>Draws the screen into memory, as a window without OpenGL does. For benchmarks.</summary>
    public void Draw()
    {
        using var main = loop.Enter();
        using var recorder = new SKPictureRecorder();
        UiFrame.Draw(recorder.BeginRecording(SKRect.Create(window.PixelSize.X, window.PixelSize.Y)));
        using var picture = recorder.EndRecording();
        canvas ??= new((int)window.PixelSize.X, (int)window.PixelSize.Y, SKColorType.Bgra8888, SKAlphaType.Premul);
        BandPainter.Paint(picture, canvas.Info, canvas.GetPixels(), canvas.RowBytes);
    }
}
