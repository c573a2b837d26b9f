namespace Trailvex.Client.UI;

/// <summary>Bars, rings and small signs.</summary>
public static partial class Parts
{
    /// <summary>A token and a number, or an icon and a time, on dark.</summary>
    /// <param name="picture">Below art, as in "tokens/coin".</param>
    public static Element Chip(string picture, Element content, ShapeStyle? look = null) =>
        Ui.Row(Ui.Image($"art/{picture}").Size(32, 32), content).AlignTo(Align.Left).Back(look ?? Look.Chip).Padding(12, 0).Gap(8).Size(0, 48);

    /// <summary>The text of a chip.</summary>
    public static Element<Label> ChipText(string text = "") =>
        Ui.Text(text, Look.Label.On(Palette.Paper) with { Weight = FontWeight.Bold, TabularFigures = true });

    /// <summary>One word on a colour, as in "NEW".</summary>
    public static Element Tag(string text, Color color) =>
        Ui.Text(text.ToUpperInvariant(), Look.Cap.On(new ShapeStyle(color).Ink())).Back(new(color, 12)).Padding(10, 5);

    /// <param name="fill">Its length is <see cref="Image.FillAmount"/>.</param>
    /// <param name="height">12 on cards, 20 on dark, 30 in a run.</param>
    public static Element Bar(Color color, out Image fill, float height = 12, Color? track = null) =>
        Ui.Layer(Ui.Image().As(out fill).Set(image => (image.Type, image.Color, image.FillAmount) = (ImageType.Filled, color, 0)).Fill())
            .Back(new(track ?? Palette.Sand, height / 2)).Size(0, height);

    /// <summary>A bar with a range: what it shows is <see cref="Engine.Slider.Value"/>.</summary>
    public static Element<Slider> Meter(Color color, float height = 12, Color? track = null)
    {
        var fill = Ui.Shape(new(color, height / 2)).Fill();
        return Ui.Layer(fill).Back(new(track ?? Palette.Sand, height / 2)).Size(0, height).To<Slider>()
            .Set(meter => (meter.Fill, meter.Interactable) = (fill.Transform, false));
    }

    /// <param name="inside">A number, or a check mark when it is done.</param>
    public static Element<CircleProgressMeter> Ring(Color color, Element inside)
    {
        var arc = Arc(color, 0).Fill();
        return Ui.Layer(Arc(Palette.Sand, 1).Fill(), arc, inside.Place(Align.Center)).Size(72, 72)
            .To<CircleProgressMeter>().Set(meter => meter.progressFillBar = arc.Component);
    }

    /// <summary>A half circle of equal parts, the first one at the left, with a needle.</summary>
    public static Element<SegmentedTopHalfCircleGauge> Gauge(params (Color Color, SegmentedTopHalfCircleGauge.Segment Segment)[] parts)
    {
        var needle = Ui.Layer(
            Ui.Shape(new(Palette.Ink, 4)).Size(140, 8).Place(Align.Left),
            Ui.Shape(new(Palette.Ink, 16)).Size(32, 32).Place(Align.Center)).Size(300, 8).Place(Align.Bottom, 0, 8);
        var arcs = parts.Select((_, i) => Arc(parts[^(i + 1)].Color, 0.5f * (parts.Length - i) / parts.Length, 44).Fill()
            .Set(arc => arc.Transform.Rotation = 90)).ToArray<Element>();
        // The circle's lower half stays empty: it lies below the box.
        var circle = Ui.Layer(arcs).Size(300, 300).Place(Align.Bottom, 0, -138);
        return Ui.Layer(circle, needle).Size(0, 170).To<SegmentedTopHalfCircleGauge>().Set(gauge =>
        {
            gauge.GaugeNeedle = needle.Transform;
            gauge.Segments = [.. parts.Select(part => part.Segment)];
        });
    }

    /// <summary>From 1 to 5 of five marks, by rarity 0 to 4.</summary>
    public static Element Pips(int rarity) => Ui.Row([.. Enumerable.Range(0, 5).Select(i =>
        Ui.Layer(Ui.Shape(i <= rarity ? new(Palette.Ink) : new(Color.Clear, 0, Palette.Ink, 1.5f)).Size(8, 8).Place(Align.Center)
            .Set(mark => mark.Transform.Rotation = 45)).Size(12, 12))]);

    /// <summary>The sign of a role, white on its colour.</summary>
    public static Element RoleBadge(RoleLook role, float size = 44) =>
        Ui.Layer(Icon(role.Icon, Palette.Card, size * 0.55f).Place(Align.Center)).Back(new(role.Color, size / 2, Palette.Card, 3)).Size(size, size);

    internal static Element<Image> Arc(Color color, float share, float width = 10) => Ui.Image().Set(image =>
    {
        (image.Type, image.Fill, image.FillAmount) = (ImageType.Filled, FillMethod.Clockwise, share);
        (image.Color, image.RingWidth) = (color, width);
    });
}
