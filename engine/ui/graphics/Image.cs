/*
 * Chooses how a sprite or a plain colour fills the rectangle and reports the sprite's size to the
 * layout. Draw sends Filled images to DrawFilled and other sprites to DrawWhole, which picks
 * nine-patch, tiles, a UV section or a single picture. Property setters go through Change, so that
 * a new value marks the graphic dirty. Drawing code may clip or scale the canvas freely, because
 * Graphic.Paint restores it.
 */
using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Draws a sprite. Without one it draws its colour, if that was set: as a box, or as a bar or ring for <see cref="ImageType.Filled"/>.</summary>
public partial class Image : Graphic, ILayoutElement
{
    private Sprite? sprite;
    private ImageType type;
    private FillMethod fill;
    private float fillAmount = 1;
    private float ringWidth = 10;
    private Corners? corners;
    private bool preserveAspect;
    private Rect uvRect = new(0, 0, 1, 1);

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value))
                return;
            // Has to be compared before Change overwrites the old sprite. Going to or from null
            // counts as a new size, while swapping sprites of equal size spares the layout pass.
            var resized = sprite?.Size != value?.Size;
            Change(ref sprite, value);
            if (resized)
                LayoutPass.MarkDirty(Transform);
        }
    }

    public ImageType Type { get => type; set => Change(ref type, value); }
    public FillMethod Fill { get => fill; set => Change(ref fill, value); }

    /// <summary>From 0 to 1; for <see cref="ImageType.Filled"/>.</summary>
    public float FillAmount { get => fillAmount; set => Change(ref fillAmount, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)); }

    /// <summary>The ring's thickness, for a radial fill without a sprite.</summary>
    public float RingWidth { get => ringWidth; set => Change(ref ringWidth, value); }

    /// <summary>The corner radii when there is no sprite. When null, a bar has round ends; otherwise its moving end is straight.</summary>
    public Corners? Corners { get => corners; set => Change(ref corners, value); }

    public bool PreserveAspect { get => preserveAspect; set => Change(ref preserveAspect, value); }

    /// <summary>The part of the picture that is shown; beyond 0 to 1 it repeats.</summary>
    public Rect UvRect { get => uvRect; set => Change(ref uvRect, value); }

    public float MinWidth => 0;
    /// <summary>
    /// The inset is added on both sides because Paint takes it off again before drawing.
    /// </summary>
    public float PreferredWidth => (sprite?.Size.X ?? 0) + 2 * Inset.X;
    /// <summary>A picture keeps its size, unless the layout gives it another one.</summary>
    public float FlexibleWidth => type == ImageType.Simple && sprite != null ? 0 : -1;
    public float MinHeight => 0;
    public float PreferredHeight => (sprite?.Size.Y ?? 0) + 2 * Inset.Y;
    public float FlexibleHeight => FlexibleWidth;

    /// <summary>
    /// Nothing to prepare: the sizes above are read straight from the sprite.
    /// </summary>
    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }

    /// <summary>
    /// Applies while no colour is set, so changing the sprite can then change Color as well.
    /// </summary>
    private protected override Color NaturalColor => sprite?.Tone ?? Color.White;

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        // Filled comes first because it also draws without a sprite. Otherwise an image with
        // neither sprite nor set colour draws nothing.
        if (type == ImageType.Filled)
            DrawFilled(canvas, rect);
        else if (sprite != null)
            DrawWhole(canvas, rect);
        else if (HasColor)
            DrawBox(canvas, rect);
    }

    private void DrawWhole(SKCanvas canvas, Rect rect)
    {
        if (sprite == null)
            return;
        var tint = Color * Tint;
        // Sliced without a border falls through to the cases below. Real slices and Tiled ignore
        // both UvRect and PreserveAspect.
        if (type == ImageType.Sliced && sprite.Border != default)
            DrawSliced(canvas, rect, tint);
        else if (type == ImageType.Tiled)
            DrawTiles(canvas, rect, sprite.Size, Vector2.Zero, tint);
        else if (uvRect != new Rect(0, 0, 1, 1))
        {
            // A tile is the size of the whole picture when the UV part fills the rectangle. UV y
            // runs upwards, hence 1 - YMax: in a 100 by 100 box, a UvRect of (0.5, 0.5, 0.5, 0.5)
            // gives tiles of 200 and an offset of (-100, 0), which shows the upper right quarter.
            var tile = rect.Size / uvRect.Size;
            DrawTiles(canvas, rect, tile, new(-uvRect.X * tile.X, -(1 - uvRect.YMax) * tile.Y), tint);
        }
        else
            sprite.Draw(canvas, preserveAspect ? Fit(rect, sprite.Size) : rect, tint);
    }

    private void DrawBox(SKCanvas canvas, Rect rect)
    {
        // Null corners mean square ones here, whereas DrawBar rounds its ends.
        using var box = rect.ToSkia(corners ?? default);
        using var paint = new SKPaint { IsAntialias = true, Color = (Color * Tint).ToSkia() };
        canvas.DrawRoundRect(box, paint);
    }

    private void DrawTiles(SKCanvas canvas, Rect rect, Vector2 tile, Vector2 offset, Color tint)
    {
        // A step of zero would never end the loops, and tiny tiles would mean a huge number of
        // draws, so beyond 1000 tiles along an axis nothing is drawn.
        if (tile is not { X: > 0, Y: > 0 } || rect.Width / tile.X > 1000 || rect.Height / tile.Y > 1000)
            return;
        canvas.ClipRect(rect.ToSkia(), SKClipOperation.Intersect, true);
        var first = new Vector2(Wrap(offset.X, tile.X), Wrap(offset.Y, tile.Y));
        for (var y = first.Y; y < rect.Height; y += tile.Y)
            for (var x = first.X; x < rect.Width; x += tile.X)
                sprite!.Draw(canvas, new(rect.X + x, rect.Y + y, tile.X, tile.Y), tint);

        // Shifts the start by whole steps to just above -step up to 0, so that the first tile
        // covers the edge: both -30 and 30 with a step of 20 give -10.
        static float Wrap(float start, float step) => start - MathF.Ceiling(start / step) * step;
    }

    private void DrawSliced(SKCanvas canvas, Rect rect, Color tint)
    {
        var border = sprite!.Border;
        // Rasters at a whole scale of at least 1, rounded up so that the picture is not enlarged
        // on screen: 1.5 asks for 2.
        var scale = Math.Max(1, MathF.Ceiling(canvas.TotalMatrix.ScaleX));
        var size = new SKSizeI((int)(sprite.Size.X * scale), (int)(sprite.Size.Y * scale));
        if (sprite.Raster(size) is not { } image)
            return;
        // Pixels per sprite unit, measured on the image received, to convert the borders to its
        // pixels.
        var unit = image.Width / sprite.Size.X;
        var middle = new SKRectI((int)(border.Left * unit), (int)(border.Top * unit),
            image.Width - (int)(border.Right * unit), image.Height - (int)(border.Bottom * unit));
        using var paint = sprite.Paint(tint);
        // Skia draws the nine-patch corners at their pixel size, so the canvas shrinks by the unit
        // and the target grows by it: a border of 10 at 2 pixels per unit is 20 pixels, drawn 10
        // wide.
        canvas.Scale(1 / unit);
        canvas.DrawImageNinePatch(image, middle, new(rect.XMin * unit, rect.YMin * unit, rect.XMax * unit, rect.YMax * unit), SKFilterMode.Linear, paint);
    }

    private static Rect Fit(Rect rect, Vector2 size)
    {
        // The smaller ratio lets both sides fit: a 50 by 50 sprite in 200 by 100 is scaled by 2
        // and centred, leaving 50 free left and right.
        var scale = Math.Min(rect.Width / size.X, rect.Height / size.Y);
        var fitted = size * scale;
        return new(rect.Center.X - fitted.X / 2, rect.Center.Y - fitted.Y / 2, fitted.X, fitted.Y);
    }
}
