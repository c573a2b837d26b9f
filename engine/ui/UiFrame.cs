using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The UI's interface to the game loop, the pointer and the test host: layout, drawing and hit testing.</summary>
internal static class UiFrame
{
    private static readonly Vector2 phone = new(540, 1170);
    private static readonly List<Graphic> fading = [];
    private static Vector2 pixelSize = phone;

    /// <summary>Set by the loop, also when the window changes: the pixels of the phone's screen.</summary>
    public static Vector2 PixelSize
    {
        get => pixelSize;
        set
        {
            if (pixelSize == value || value is not { X: >= 1, Y: >= 1 })
                return;
            pixelSize = value;
            foreach (var root in Roots)
                root.Transform.CheckSize();
            RequestDraw();
        }
    }

    /// <summary>Pixels per unit, chosen so that the phone's 540 × 1170 units always fit.</summary>
    public static float Scale => Math.Min(pixelSize.X / phone.X, pixelSize.Y / phone.Y);

    /// <summary>In units.</summary>
    public static Vector2 ScreenSize => pixelSize / Scale;

    /// <summary>True after any change that the picture depends on, until it is drawn.</summary>
    public static bool NeedsDraw { get; private set; } = true;

    private static IReadOnlyList<SceneObject> Roots => DrawOrder.Of([.. World.Current.Roots]);

    public static void RequestDraw() => NeedsDraw = true;

    /// <summary>Clears <see cref="NeedsDraw"/> without drawing, for a window that shows nothing.</summary>
    public static void SkipDraw() => NeedsDraw = false;

    public static void AddFading(Graphic graphic)
    {
        if (!fading.Contains(graphic))
            fading.Add(graphic);
    }

    /// <summary>The layout step of a frame: sets the rectangles whose content changed.</summary>
    public static void Layout()
    {
        fading.RemoveAll(static graphic => !graphic.StepFade(Time.UnscaledDelta));
        LayoutPass.Run();
    }

    /// <summary>The draw step: the whole screen, scaled to <see cref="PixelSize"/>.</summary>
    public static void Draw(SKCanvas canvas)
    {
        NeedsDraw = false;
        new ScreenPainter(canvas, pixelSize).Draw(Roots, ScreenSize, Scale);
    }

    /// <summary>
    /// The topmost visible graphic at a pixel (y up) that the pointer can hit. Masks, canvas groups that don't
    /// block the pointer and what lies out of sight are taken into account.
    /// </summary>
    public static Graphic? Pick(Vector2 pixel) => Picker.Pick(Roots, ScreenSize, pixel / Scale);

    /// <summary>The whole screen as a png file.</summary>
    public static byte[] Png()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)pixelSize.X, (int)pixelSize.Y, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Black);
        new ScreenPainter(surface.Canvas, pixelSize).Draw(Roots, ScreenSize, Scale);
        using var image = surface.Snapshot();
        return image.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
