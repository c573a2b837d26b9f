namespace Trailvex.Client.UI;

/// <summary>Progress bars, rings, chips and tags.</summary>
public static partial class Parts
{
    /// <summary>A dark pill with a picture and a value, such as a currency and its amount.</summary>
    /// <param name="picture">A path under art/, such as "tokens/coin".</param>
    public static Element Chip(string picture, Element content, ShapeStyle? look = null) =>
        Ui.Row(Ui.Image($"art/{picture}").Size(32, 32), content).AlignTo(Align.Left).Back(look ?? Look.Chip).Padding(12, 0).Gap(8).Size(0, 48);

    /// <summary>A label styled for use inside a <see cref="Chip"/>.</summary>
    public static Element<Label> ChipText(string text = "") =>
        Ui.Text(text, Look.Label.On(Palette.Paper) with { Weight = FontWeight.Bold, TabularFigures = true });

    /// <summary>A short upper-case label on a coloured background, such as "NEW".</summary>
    public static Element Tag(string text, Color color) =>
        Ui.Text(text.ToUpperInvariant(), Look.Cap.On(new ShapeStyle(color).Ink())).Back(new(color, 12)).Padding(10, 5);

    /// <param name="fill">The filled part; set its <see cref="Image.FillAmount"/> to show progress.</param>
    /// <param name="height">12 on cards, 20 on dark, 30 in a run.</param>
    public static Element Bar(Color color, out Image fill, float height = 12, Color? track = null) =>
        Ui.Layer(Ui.Image().As(out fill).Set(image => (image.Type, image.Color, image.FillAmount) = (ImageType.Filled, color, 0)).Fill())
            .Back(new(track ?? Palette.Sand, height / 2)).Size(0, height);

    /// <summary>A read-only slider used as a progress bar: set its range and its <see cref="Engine.Slider.Value"/>.</summary>
    public static Element<Slider> Meter(Color color, float height = 12, Color? track = null)
    {
        var fill = Ui.Shape(new(color, height / 2)).Fill();
        return Ui.Layer(fill).Back(new(track ?? Palette.Sand, height / 2)).Size(0, height).To<Slider>()
            .Set(meter => (meter.Fill, meter.Interactable) = (fill.Transform, false));
    }

    /// <param name="inside">Shown in the ring's centre, such as a count or a check mark.</param>
    public static Element<CircleProgressMeter> Ring(Color color, Element inside)
    {
        var arc = Arc(color, 0).Fill();
        return Ui.Layer(Arc(Palette.Sand, 1).Fill(), arc, inside.Place(Align.Center)).Size(72, 72)
            .To<CircleProgressMeter>().Set(meter => meter.progressFillBar = arc.Component);
    }

    /// <summary>A half-circle gauge with a needle and equal segments, from left to right.</summary>
    public static Element<SegmentedTopHalfCircleGauge> Gauge(params (Color Color, SegmentedTopHalfCircleGauge.Segment Segment)[] parts)
    {
        var needle = Ui.Layer(
            Ui.Shape(new(Palette.Ink, 4)).Size(140, 8).Place(Align.Left),
            Ui.Shape(new(Palette.Ink, 16)).Size(32, 32).Place(Align.Center)).Size(300, 8).Place(Align.Bottom, 0, 8);
        var arcs = parts.Select((_, i) => Arc(parts[^(i + 1)].Color, 0.5f * (parts.Length - i) / parts.Length, 44).Fill()
            .Set(arc => arc.Transform.Rotation = 90)).ToArray<Element>();
        // The circle's empty lower half lies below the gauge's rectangle.
        var circle = Ui.Layer(arcs).Size(300, 300).Place(Align.Bottom, 0, -138);
        return Ui.Layer(circle, needle).Size(0, 170).To<SegmentedTopHalfCircleGauge>().Set(gauge =>
        {
            gauge.GaugeNeedle = needle.Transform;
            gauge.Segments = [.. parts.Select(part => part.Segment)];
        });
    }

    /// <summary>Five diamonds, of which rarity + 1 are filled.</summary>
    public static Element Pips(int rarity) => Ui.Row([.. Enumerable.Range(0, 5).Select(i =>
        Ui.Layer(Ui.Shape(i <= rarity ? new(Palette.Ink) : new(Color.Clear, 0, Palette.Ink, 1.5f)).Size(8, 8).Place(Align.Center)
            .Set(mark => mark.Transform.Rotation = 45)).Size(12, 12))]);

    /// <summary>The role's icon on a disc of the role's colour.</summary>
    public static Element RoleBadge(RoleLook role, float size = 44) =>
        Ui.Layer(Icon(role.Icon, Palette.Card, size * 0.55f).Place(Align.Center)).Back(new(role.Color, size / 2, Palette.Card, 3)).Size(size, size);

    internal static Element<Image> Arc(Color color, float share, float width = 10) => Ui.Image().Set(image =>
    {
        (image.Type, image.Fill, image.FillAmount) = (ImageType.Filled, FillMethod.Clockwise, share);
        (image.Color, image.RingWidth) = (color, width);
    });
}
