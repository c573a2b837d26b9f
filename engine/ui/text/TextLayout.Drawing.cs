/*
 * Draws laid-out glyphs and converts between points and character indices for the caret. Draw and
 * DrawOutline share a cache of pieces, which Compose builds from lines and glyphs through AddPiece
 * whenever the box width differs from the cached one. Pieces are placed relative to the box's top
 * left corner and hold no colour, so moving or recolouring text reuses them. CaretBefore and
 * IndexAt work from the lines and glyphs directly and don't touch the cache. Release must run
 * before a layout is dropped, to free the blobs at once.
 */
using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Draws the text, and finds places in it.</summary>
internal sealed partial class TextLayout
{
    /// <summary>
    /// Skia's y points down, so a negative skew leans letters to the right: a point 10 above the
    /// base line moves by 1.4.
    /// </summary>
    private const float Slant = -0.14f;

    private readonly List<TextPiece> pieces = [];
    /// <summary>
    /// NaN differs from every number, itself included, so the first draw composes whatever the
    /// width.
    /// </summary>
    private float drawnWidth = float.NaN;

    /// <summary>Draws into a box of this width. All colours are multiplied by the tint.</summary>
    public void Draw(SKCanvas canvas, Vector2 topLeft, float width, Color color, Color tint)
    {
        if (drawnWidth != width)
            Compose(width);
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var piece in pieces)
        {
            var span = spans[piece.Span];
            var ink = span.ColorIn(color) * tint;
            paint.Color = ink.ToSkia();
            if (piece.Blob != null)
                canvas.DrawText(piece.Blob, topLeft.X, topLeft.Y, paint);
            // A sprite without a tone keeps its own colours under the tint and takes only the
            // alpha from the text; one with a tone is coloured like the letters.
            if (span.Sprite is { } sprite)
                sprite.Draw(canvas, Move(piece.Box, topLeft), sprite.Tone is null ? tint.WithAlpha(ink.A) : ink);
            if (span.Underlined)
                DrawLine(canvas, piece, topLeft, 0.12f, paint);
            if (span.Struck)
                DrawLine(canvas, piece, topLeft, -0.28f, paint);
        }
    }

    public void DrawOutline(SKCanvas canvas, Vector2 topLeft, float boxWidth, float lineWidth, Color color)
    {
        if (drawnWidth != boxWidth)
            Compose(boxWidth);
        // A stroke is centred on the letter's edge, so half of it falls inside and is covered by
        // the text. Doubling the width leaves lineWidth visible outside.
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = color.ToSkia(),
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 2 * lineWidth,
            StrokeJoin = SKStrokeJoin.Round,
        };
        foreach (var piece in pieces)
            if (piece.Blob != null)
                canvas.DrawText(piece.Blob, topLeft.X, topLeft.Y, paint);
    }

    /// <summary>The caret's rectangle before a character of a plain text, with y pointing down.</summary>
    public Rect CaretBefore(int index, float width)
    {
        var top = 0f;
        for (var l = 0; l < lines.Count; l++)
        {
            var line = lines[l];
            // The last line has no upper bound, so an index past the end of the text puts the
            // caret after its last glyph.
            var next = l + 1 < lines.Count ? FirstIndex(lines[l + 1]) : int.MaxValue;
            if (index >= next)
            {
                top += line.Height;
                continue;
            }
            var x = StartOf(line, width);
            for (var i = line.Start; i < line.End && glyphs[i].Index < index; i++)
                x += glyphs[i].Advance;
            return new(x, top, 0, line.Height);
        }
        // Without lines there is still a caret, at the left edge and as high as the layout.
        return new(0, 0, 0, Height);
    }

    /// <summary>The character of a text without mark-up whose left edge is nearest.</summary>
    public int IndexAt(Vector2 point, float width, int length)
    {
        var top = 0f;
        for (var l = 0; l < lines.Count; l++)
        {
            var line = lines[l];
            top += line.Height;
            // A point above the text falls into the first line and one below it into the last.
            if (point.Y >= top && l < lines.Count - 1)
                continue;
            var x = StartOf(line, width);
            for (var i = line.Start; i < line.End; i++)
            {
                // The middle of the glyph decides: for one 10 wide at x = 0, a point at 4 gives
                // its own index and one at 6 moves on to the next glyph.
                if (point.X < x + glyphs[i].Advance / 2)
                    return glyphs[i].Index;
                x += glyphs[i].Advance;
            }
            // Right of a line that isn't the last, the caret goes before the character that ends
            // it, so it stays on that line: if the next line starts at 6, the result is 5.
            return l < lines.Count - 1 ? Math.Max(FirstIndex(line), FirstIndex(lines[l + 1]) - 1) : length;
        }
        return length;
    }

    private int FirstIndex(TextLine line) => line.Start < glyphs.Count ? glyphs[line.Start].Index : int.MaxValue;

    /// <summary>
    /// With a pivot of 0.5, a line of 60 in a box of 100 starts at 20. A line wider than the box
    /// starts left of it unless the pivot is 0.
    /// </summary>
    private static float StartOf(TextLine line, float width) => (width - line.Width) * line.Align.ToPivot().X;

    /// <summary>Frees the cached text blobs; the next draw recreates them.</summary>
    public void Release()
    {
        foreach (var piece in pieces)
            piece.Blob?.Dispose();
        // Clearing the list makes a second call harmless, as happens when a label's measured and
        // drawn layouts are the same object.
        pieces.Clear();
        drawnWidth = float.NaN;
    }

    /// <summary>Joins the glyphs of each span in each line into one text blob.</summary>
    private void Compose(float width)
    {
        Release();
        drawnWidth = width;
        var top = 0f;
        foreach (var line in lines)
        {
            var x = StartOf(line, width);
            for (var i = line.Start; i < line.End;)
            {
                // One blob has one font, size and slant, so a piece ends where the span changes.
                var end = i + 1;
                while (end < line.End && glyphs[end].Span == glyphs[i].Span)
                    end++;
                x = AddPiece(i, end, x, top + line.BaseLine);
                i = end;
            }
            top += line.Height;
        }
    }

    private float AddPiece(int start, int end, float x, float baseLine)
    {
        var (index, left) = (glyphs[start].Span, x);
        var span = spans[index];
        // The font must have the scaled size because glyph places and advances are used as they
        // are, already in the layout's final units.
        var size = span.Size * scale;
        var ids = new ushort[end - start];
        var places = new SKPoint[end - start];
        for (var i = start; i < end; i++)
        {
            var glyph = glyphs[i];
            ids[i - start] = glyph.Id;
            places[i - start] = new(x + glyph.X, baseLine + glyph.Y);
            x += glyph.Advance;
        }
        var box = new Rect(left, baseLine - span.Font.Ascent * size, x - left, (span.Font.Ascent + span.Font.Descent) * size);
        if (span.Sprite != null)
        {
            // The advance includes a margin on both sides of the sprite. The box leaves it out, so
            // the picture and its underline are narrower than the room they take.
            var margin = SpriteMargin * size;
            pieces.Add(new(index, null, new(box.X + margin, box.Y, box.Width - 2 * margin, box.Height), baseLine, size));
            return x;
        }
        using var font = new SKFont(span.Font.Typeface, size)
        {
            Subpixel = true,
            Hinting = SKFontHinting.None,
            Edging = SKFontEdging.Antialias,
            SkewX = span.Slanted ? Slant : 0,
        };
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(ids, font, places);
        pieces.Add(new(index, builder.Build(), box, baseLine, size));
        return x;
    }

    private static void DrawLine(SKCanvas canvas, TextPiece piece, Vector2 by, float below, SKPaint paint)
    {
        // At size 20, an offset of 0.12 puts the line's top edge 2.4 below the base line, with a
        // thickness of 1.4; a negative offset puts it above.
        var y = piece.BaseLine + below * piece.Size + by.Y;
        canvas.DrawRect(piece.Box.X + by.X, y, piece.Box.Width, piece.Size * 0.07f, paint);
    }

    private static Rect Move(Rect rect, Vector2 by) => rect with { X = rect.X + by.X, Y = rect.Y + by.Y };
}
