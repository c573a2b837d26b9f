using System.Numerics;
using SkiaSharp;

namespace Trailvex.Desktop;

/// <summary>What a window's picture is painted on.</summary>
interface IWindowSurface : IDisposable
{
    /// <summary>Paints the picture over the whole window and shows it.</summary>
    void Present(SKPicture picture, Vector2 pixelSize);
}
