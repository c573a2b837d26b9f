/*
 * Marks the caret or selection of a text input and scrolls its label within the visible room.
 * Label has to be set first, because the layout heights, Reveal and Draw read it unchecked. The
 * owner calls Reveal to place the label, then Mark or Unmark to decide what Draw paints. Indexes
 * refer to the displayed text, which may be dots instead of the typed characters. A change of size
 * calls Resized, so that the owner can place the label again.
 */
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The inside of a text input: clips what is too long for it, and marks the caret and the selection.</summary>
internal sealed class TextArea : Graphic, ILayoutElement
{
    private const float CaretWidth = 2.5f;
    private const float SelectionAlpha = 0.25f;

    private (int Start, int End) selection;
    private bool isShown;

    public Label Label { get; set; } = null!;
    public Action? Resized { get; set; }

    public float MinWidth => -1;
    public float PreferredWidth => -1;
    public float FlexibleWidth => -1;
    public float MinHeight => Label.PreferredHeight;
    public float PreferredHeight => Label.PreferredHeight;
    public float FlexibleHeight => -1;
    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }

    public void Mark(int start, int end)
    {
        Change(ref selection, (start, end));
        Change(ref isShown, true);
    }

    public void Unmark() => Change(ref isShown, false);

    /// <summary>Sizes the label to its text and scrolls it so that the caret is visible.</summary>
    public void Reveal(int caret, bool isWrapped)
    {
        var (room, text) = (Transform.Rect.Size, Label.Transform);
        // The offsets hold the current scroll position, so they are read before SizeDelta is
        // changed.
        var left = text.OffsetMin.X;
        var top = text.OffsetMax.Y;
        var size = isWrapped
            ? room with { Y = MathF.Max(room.Y, Label.PreferredHeight) }
            : room with { X = MathF.Max(room.X, Label.PreferredWidth + CaretWidth) };
        // The label gets its new size before the caret is measured, as the distances below depend
        // on its rectangle.
        text.SizeDelta = size - room;
        var place = Label.CaretBefore(caret);
        left = Shift(left, place.XMin - text.Rect.XMin, CaretWidth, room.X, size.X);
        // Y points up, so a label scrolled upwards has a top of 0 or more; the signs are turned to
        // let Shift handle both axes.
        top = -Shift(-top, text.Rect.YMax - place.YMax, place.Height, room.Y, size.Y);
        (text.OffsetMin, text.OffsetMax) = (new(left, top + room.Y - size.Y), new(left + size.X - room.X, top));
    }

    /// <summary>The scroll offset, 0 or less, that keeps the caret visible with the least movement.</summary>
    private static float Shift(float start, float caret, float caretSize, float room, float size)
    {
        // With room 100, size 300, a caret of 2.5 at 150 and start 0, this gives -52.5, which puts
        // the caret at the right edge. If the caret then goes back to 120, it is still in view and
        // the offset stays.
        start = MathF.Max(-caret, MathF.Min(start, room - caretSize - caret));
        return Math.Clamp(start, MathF.Min(0, room - size), 0);
    }

    protected override void OnRectSizeChanged() => Resized?.Invoke();

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        if (!isShown)
            return;
        using var paint = new SKPaint { IsAntialias = true };
        var (start, end) = (CaretAt(selection.Start), CaretAt(selection.End));
        if (selection.Start == selection.End)
        {
            paint.Color = Label.Color.ToSkia();
            canvas.DrawRect(start.Left - CaretWidth / 2, start.Top, CaretWidth, start.Height, paint);
            return;
        }
        paint.Color = (Label.Color with { A = SelectionAlpha }).ToSkia();
        if (start.Top == end.Top)
        {
            canvas.DrawRect(new(start.Left, start.Top, end.Left, end.Bottom), paint);
            return;
        }
        // Over several lines, the first is marked to the right edge, the last from the left edge,
        // and one rectangle covers those between. That one has no height when the two lines
        // adjoin.
        canvas.DrawRect(new(start.Left, start.Top, rect.XMax, start.Bottom), paint);
        canvas.DrawRect(new(rect.XMin, start.Bottom, rect.XMax, end.Top), paint);
        canvas.DrawRect(new(rect.XMin, end.Top, end.Left, end.Bottom), paint);
    }

    private SKRect CaretAt(int index)
    {
        var caret = Label.CaretBefore(index);
        var place = Label.Transform.LocalPosition;
        // The canvas has y pointing down, so the caret's upper edge YMax becomes the top with its
        // sign turned. Left equals right: the result is a position without width.
        return new(caret.X + place.X, -caret.YMax - place.Y, caret.X + place.X, -caret.YMin - place.Y);
    }
}
