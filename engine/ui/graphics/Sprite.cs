using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A picture: vector art that stays sharp at every size, or pixels.</summary>
public sealed class Sprite : Asset
{
    private readonly SKPicture? drawing;
    private readonly SKImage? pixels;
    private SKSizeI lastAsked;

    private Sprite(SvgPicture svg) => (drawing, Size, Tone) = (svg.Picture, svg.Size, svg.Tone);

    private Sprite(SKImage image) => (pixels, Size) = (image, new(image.Width, image.Height));

    /// <summary>In screen units.</summary>
    public Vector2 Size { get; }

    /// <summary>The edges that keep their size in a sliced image.</summary>
    public Padding Border { get; set; }

    /// <summary>The colour of an icon that has only one: a graphic can give it any other.</summary>
    internal Color? Tone { get; }

    /// <summary>Reads a png, jpeg, webp or svg file.</summary>
    public static Sprite FromBytes(byte[] file)
    {
        if (file.AsSpan().TrimStart("\uFEFF \t\r\n"u8) is [(byte)'<', ..])
        {
            using var text = new MemoryStream(file);
            return new(SvgReader.Read(text));
        }
        return new(SKImage.FromEncodedData(file)?.ToRasterImage(true) ?? throw new InvalidDataException("This is no picture that can be read."));
    }

    /// <summary>The bitmap for this pixel size; blocks until it is rendered. Null for a size that can't be rendered.</summary>
    internal SKImage? Raster(SKSizeI size) => pixels ?? (SpriteRasters.Find(this, size) ?? SpriteRasters.Add(this, drawing!, size))?.Result;

    /// <summary>Stretches the picture over a box. Icons take the tint as their colour, other art is multiplied by it.</summary>
    internal void Draw(SKCanvas canvas, Rect rect, Color tint)
    {
        if (rect.Width <= 0 || rect.Height <= 0 || tint.A <= 0)
            return;
        using var paint = Paint(tint);
        if (pixels != null)
        {
            canvas.DrawImage(pixels, rect.ToSkia(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
            return;
        }

        var matrix = canvas.TotalMatrix;
        var box = matrix.MapRect(rect.ToSkia());
        var size = new SKSizeI((int)MathF.Round(box.Width), (int)MathF.Round(box.Height));
        if (matrix is not { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 } || RasterIfSteady(size) is not { } raster)
        {
            DrawShapes(canvas, rect, paint);
            return;
        }

        // Snap to whole pixels, or the bitmap would blur. Until it is rendered, the shapes are drawn in its place.
        var (left, top) = (MathF.Round(box.Left), MathF.Round(box.Top));
        canvas.ResetMatrix();
        if (raster.IsCompleted)
            canvas.DrawImage(raster.Result, left, top, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        else
            DrawShapes(canvas, new(left, top, size.Width, size.Height), paint);
        canvas.SetMatrix(matrix);
    }

    internal SKPaint? Paint(Color tint)
    {
        if (Tone is { } tone ? tint == tone : tint == Color.White)
            return null;
        var mode = Tone != null ? SKBlendMode.SrcIn : SKBlendMode.Modulate;
        using var filter = SKColorFilter.CreateBlendMode(tint.ToSkia(), mode);
        return new() { ColorFilter = filter };
    }

    /// <summary>Null at the first call for a size, so that a scaling animation doesn't fill the cache.</summary>
    private Task<SKImage>? RasterIfSteady(SKSizeI size)
    {
        if (SpriteRasters.Find(this, size) is { } known)
            return known;
        var isNew = lastAsked != size;
        lastAsked = size;
        return isNew ? null : SpriteRasters.Add(this, drawing!, size);
    }

    private void DrawShapes(SKCanvas canvas, Rect rect, SKPaint? paint) =>
        canvas.DrawPicture(drawing!, SKMatrix.CreateScaleTranslation(rect.Width / Size.X, rect.Height / Size.Y, rect.X, rect.Y), paint);
}
