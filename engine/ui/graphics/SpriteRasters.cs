using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A least-recently-used cache of vector sprites rendered at their displayed sizes.</summary>
internal static class SpriteRasters
{
    private const long MostBytes = 48 << 20;
    private const int LargestSide = 4096;

    /// <summary>Larger bitmaps are rendered on the thread pool: a backdrop takes longer than a frame.</summary>
    private const int MostPixelsInFrame = 256 * 256;

    private static readonly Dictionary<(Sprite, SKSizeI), LinkedListNode<Entry>> known = [];
    private static readonly LinkedList<Entry> byUse = [];
    private static long bytes;

    /// <summary>Null when the sprite has not been added at this size.</summary>
    public static Task<SKImage>? Find(Sprite sprite, SKSizeI size)
    {
        if (!known.TryGetValue((sprite, size), out var node))
            return null;
        byUse.Remove(node);
        byUse.AddLast(node);
        return node.Value.Image;
    }

    /// <summary>Renders the sprite at this size; null when the size is empty or too large.</summary>
    public static Task<SKImage>? Add(Sprite sprite, SKPicture drawing, SKSizeI size)
    {
        if (size is not { Width: > 0 and <= LargestSide, Height: > 0 and <= LargestSide })
            return null;
        var entry = new Entry(sprite, size, size.Width * size.Height > MostPixelsInFrame ? Task.Run(Render) : Task.FromResult(Render()));
        known[(sprite, size)] = byUse.AddLast(entry);
        bytes += entry.Bytes;
        while (bytes > MostBytes && byUse.Count > 1)
            Drop(byUse.First!);
        return entry.Image;

        SKImage Render()
        {
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
            surface.Canvas.Scale(size.Width / sprite.Size.X, size.Height / sprite.Size.Y);
            surface.Canvas.DrawPicture(drawing);
            return surface.Snapshot();
        }
    }

    /// <summary>A bitmap that is still being rendered is left to its finalizer.</summary>
    private static void Drop(LinkedListNode<Entry> node)
    {
        var entry = node.Value;
        byUse.Remove(node);
        known.Remove((entry.Sprite, entry.Size));
        bytes -= entry.Bytes;
        if (entry.Image.IsCompletedSuccessfully)
            entry.Image.Result.Dispose();
    }

    private sealed record Entry(Sprite Sprite, SKSizeI Size, Task<SKImage> Image)
    {
        public long Bytes => 4L * Size.Width * Size.Height;
    }
}
