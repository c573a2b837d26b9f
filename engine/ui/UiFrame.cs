using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>What the loop, the pointer and the test host need of the drawn interface.</summary>
internal static class UiFrame
{
    /// <summary>Set by the host, also when the window changes: the pixels of the phone's screen.</summary>
    public static Vector2 PixelSize { get; set; } = new(540, 1170);

    /// <summary>True after any change that the picture depends on, until <see cref="Draw"/>.</summary>
    public static bool NeedsDraw => false;

    /// <summary>The layout step of a frame: sets the rectangles whose content changed.</summary>
    public static void Layout() { }

    /// <summary>The draw step: the whole screen, scaled to <see cref="PixelSize"/>.</summary>
    public static void Draw(SKCanvas canvas) => throw new NotImplementedException();

    /// <summary>
    /// The topmost visible graphic at a pixel (y up) that the pointer can hit. Masks, canvas groups that don't
    /// block the pointer and what lies out of sight are taken into account.
    /// </summary>
    public static Graphic? Pick(Vector2 pixel) => throw new NotImplementedException();
}
