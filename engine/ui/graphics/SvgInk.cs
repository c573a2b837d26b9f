/*
 * Carries the paint settings down an SVG tree. SvgReader starts from Default, calls With at each
 * element to lay its attributes over the inherited ones, and draws a shape once with each of its
 * Paints. An ink never changes, so siblings start from the same parent values.
 */
using System.Globalization;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>How the shapes of a drawing are filled and stroked; parts inherit it.</summary>
internal sealed record SvgInk(Color? Fill, Color? Stroke, float Width, SKStrokeCap Cap, SKStrokeJoin Join, bool EvenOdd, float Opacity)
{
    public static SvgInk Default { get; } = new(Color.Black, null, 1, SKStrokeCap.Butt, SKStrokeJoin.Miter, false, 1);

    /// <summary>
    /// A missing attribute keeps the inherited value, but opacity multiplies: 0.5 within a group of
    /// 0.5 gives 0.25.
    /// </summary>
    public SvgInk With(Func<string, string?> attribute) => new(
        ReadColor(attribute("fill"), attribute("fill-opacity"), Fill),
        ReadColor(attribute("stroke"), attribute("stroke-opacity"), Stroke),
        Number(attribute("stroke-width")) ?? Width,
        attribute("stroke-linecap") is { } cap ? Enum.Parse<SKStrokeCap>(cap, ignoreCase: true) : Cap,
        attribute("stroke-linejoin") is { } join ? Enum.Parse<SKStrokeJoin>(join, ignoreCase: true) : Join,
        attribute("fill-rule") is { } rule ? rule == "evenodd" : EvenOdd,
        Opacity * (Number(attribute("opacity")) ?? 1));

    /// <summary>
    /// The fill comes first, so that the stroke lies on top. The caller disposes the paints.
    /// </summary>
    public IEnumerable<SKPaint> Paints()
    {
        if (Fill is { } fill)
            yield return new() { IsAntialias = true, Color = Faded(fill) };
        if (Stroke is { } stroke && Width > 0)
            yield return new()
            {
                IsAntialias = true,
                Color = Faded(stroke),
                Style = SKPaintStyle.Stroke,
                StrokeWidth = Width,
                StrokeCap = Cap,
                StrokeJoin = Join,
            };
    }

    /// <summary>
    /// Opaque, so that one colour at several opacities still counts as a single tone.
    /// </summary>
    public Color ColorOf(SKPaint paint) => (paint.Style == SKPaintStyle.Stroke ? Stroke : Fill).GetValueOrDefault().WithAlpha(1);

    private SKColor Faded(Color color) => color.WithAlpha(color.A * Opacity).ToSkia();

    private static Color? ReadColor(string? text, string? opacity, Color? inherited)
    {
        // "none" removes an inherited colour, and an opacity can't bring it back.
        var color = text switch { null => inherited, "none" => null, _ => Color.Parse(text) };
        return Number(opacity) is { } alpha ? color?.WithAlpha(alpha) : color;
    }

    private static float? Number(string? text) => text == null ? null : float.Parse(text, CultureInfo.InvariantCulture);
}
