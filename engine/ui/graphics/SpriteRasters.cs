using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A drawing in the pixel sizes that it was last shown in.</summary>
internal sealed class SpriteRasters
{
    private const int MostKept = 4;
    private const int LargestSide = 4096;

    private readonly List<(SKSizeI Size, SKImage Image)> kept = [];
    private SKSizeI lastAsked;

    /// <summary>None at the first call for a size: while a picture grows or shrinks, each size is shown only once.</summary>
    public SKImage? Get(SKPicture drawing, Vector2 units, SKSizeI size)
    {
        lock (kept)
        {
            foreach (var (known, image) in kept)
                if (known == size) return image;
            var isNew = lastAsked != size;
            lastAsked = size;
            if (isNew || size is not { Width: > 0 and <= LargestSide, Height: > 0 and <= LargestSide }) return null;
            if (kept.Count == MostKept) kept.RemoveAt(0);
            var drawn = SKImage.FromPicture(drawing, size, SKMatrix.CreateScale(size.Width / units.X, size.Height / units.Y)).ToRasterImage(true);
            kept.Add((size, drawn));
            return drawn;
        }
    }
}
