using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A box with round corners, a border, a soft shadow and a kerb: a solid edge below its face.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A component ends with OnDestroy, which disposes the paint.")]
public class Shape : Graphic
{
    private static readonly ShapeStyle standard = new(Color.White);

    private ShapeStyle style = standard;
    private ShapeStyle? stateStyle;
    private float sink;
    private ShapePaint? paint;

    public ShapeStyle Style { get => style; set => Change(ref style, value ?? throw new ArgumentNullException(nameof(value))); }

    /// <summary>Drawn instead of <see cref="Style"/>: the look of a control's state.</summary>
    internal ShapeStyle? StateStyle { get => stateStyle; set => Change(ref stateStyle, value); }

    /// <summary>How far the face and its children are pushed down onto the kerb, as on a pressed button.</summary>
    public float Sink { get => sink; set => Change(ref sink, value); }

    internal override float ContentShift => sink;

    private protected override Color NaturalColor => Shown.Fill;

    private ShapeStyle Shown => stateStyle ?? style;

    protected override void OnDestroy()
    {
        paint?.Dispose();
        paint = null;
        base.OnDestroy();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        if (paint?.Serves(Shown, rect) != true)
        {
            paint?.Dispose();
            paint = new(Shown, rect);
        }
        paint.Draw(canvas, Color, Tint, sink);
    }

    protected internal override Rect DrawnArea(Rect rect)
    {
        var area = rect with { Height = rect.Height + Math.Max(Shown.KerbHeight, sink) };
        if (Shown.Ring.A > 0)
            area = area.Expand(ShapePaint.RingRoom);
        return Shown.Shadow > 0 ? area.Expand(Shown.Shadow * 2) : area.Expand(1);
    }

    internal override void Clip(SKCanvas canvas, Rect rect, SKClipOperation operation)
    {
        using var box = rect.ToSkia(Shown.Radius);
        canvas.ClipRoundRect(box, operation, true);
    }
}
