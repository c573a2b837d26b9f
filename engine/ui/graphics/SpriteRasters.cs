using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A least-recently-used cache of vector sprites rendered at their displayed sizes.</summary>
internal static class SpriteRasters
{
    private const long MostBytes = 48 << 20;
    private const int LargestSide = 4096;

    private static readonly Dictionary<(Sprite, SKSizeI), LinkedListNode<(Sprite Sprite, SKSizeI Size, SKImage Image)>> known = [];
    private static readonly LinkedList<(Sprite Sprite, SKSizeI Size, SKImage Image)> byUse = [];
    private static long bytes;

    public static SKImage? Find(Sprite sprite, SKSizeI size)
    {
        if (!known.TryGetValue((sprite, size), out var node))
            return null;
        byUse.Remove(node);
        byUse.AddLast(node);
        return node.Value.Image;
    }

    public static SKImage? Draw(Sprite sprite, SKPicture drawing, SKSizeI size)
    {
        if (size is not { Width: > 0 and <= LargestSide, Height: > 0 and <= LargestSide })
            return null;
        var scale = SKMatrix.CreateScale(size.Width / sprite.Size.X, size.Height / sprite.Size.Y);
        using var lazy = SKImage.FromPicture(drawing, size, scale);
        var image = lazy.ToRasterImage(true);
        known[(sprite, size)] = byUse.AddLast((sprite, size, image));
        bytes += image.Info.BytesSize64;
        while (bytes > MostBytes && byUse.Count > 1)
            Drop(byUse.First!);
        return image;
    }

    private static void Drop(LinkedListNode<(Sprite Sprite, SKSizeI Size, SKImage Image)> node)
    {
        byUse.Remove(node);
        known.Remove((node.Value.Sprite, node.Value.Size));
        bytes -= node.Value.Image.Info.BytesSize64;
        node.Value.Image.Dispose();
    }
}
