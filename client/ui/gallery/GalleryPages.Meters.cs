/*
 * Builds progress bars, rings, gauges and spinners with fixed sample values. Plain bars and rings
 * get their level while the layout is built. The composite meters take two steps: a helper creates
 * the parts and hands them to the meter, then an attached component sets the values in Start, when
 * the parts are in place.
 */
namespace Trailvex.Client.UI;

/// <summary>The page of progress bars, rings, gauges and spinners.</summary>
internal static partial class GalleryPages
{
    public static Element Meters()
    {
        var bars = Ui.Column(
            Parts.Bar(Palette.Mint, out var team, 20, Palette.PineUp),
            Parts.Bar(Palette.Foe, out var foe, 20, Palette.PineUp)).Gap(10).Padding(16, 16).Back(Look.NightCard);
        (team.FillAmount, foe.FillAmount) = (0.75f, 0.5f);
        // The three bars show a part-filled, a full and an untouched state; the last one's fill is
        // discarded, so it keeps the level it is built with.
        var cards = Ui.Column(Parts.Bar(Palette.Coral, out var filling), Parts.Bar(Palette.Teal, out var full), Parts.Bar(Palette.Coral, out _)).Gap(10);
        (filling.FillAmount, full.FillAmount) = (0.8f, 1);
        return Page(
            Ui.Row(
                Parts.Ring(Palette.Sky, Ui.Text("2", Look.Label)).Set(ring => ring.ProgressValue = 0.4f),
                Parts.Ring(Palette.Teal, Ui.Text("5", Look.Label)).Set(ring => ring.ProgressValue = 1),
                Parts.Ring(Palette.Teal, Parts.Icon("check", Palette.Teal, 36)).Set(ring => ring.ProgressValue = 1),
                Parts.Ring(Palette.Teal, Ui.Text("0", Look.Label)),
                bars.Flex()).AlignTo(Align.Left).Gap(16),
            cards,
            Gauge(),
            Ui.Row(Named("segments", Segments()), Named("tiers", Tiers()), Named("battery", BatterySign()), Named("waiting", Waiting())).Gap(12));
    }

    private static Element Gauge()
    {
        (Color Color, string Name)[] parts = [(Palette.Sky, "Slow"), (Palette.Sun, "Baseline"), (Palette.Coral, "Fast")];
        // Each segment spans ten units: indexes 0, 1 and 2 give 0 to 10, 10 to 20 and 20 to 30.
        // The 17 set by GaugeAtWork therefore falls within Baseline.
        return Parts.Gauge([.. parts.Select((part, i) => (part.Color, new SegmentedTopHalfCircleGauge.Segment(part.Name, null, i * 10, i * 10 + 10)))])
            .With(out GaugeAtWork _);
    }

    /// <summary>
    /// Puts two copies of the same picture in one box: a faint one for the maximum and a solid one
    /// for the current value.
    /// </summary>
    private static Element Segments()
    {
        var (all, some) = (Ui.Image("art/tokens/spark"), Ui.Image("art/tokens/spark"));
        // With the aspect no longer preserved, each picture fills whatever rect it is given.
        all.Fill().Set(image => image.PreserveAspect = false);
        some.Set(image => image.PreserveAspect = false);
        // Moves the right anchor to the left edge and puts the pivot there too, so a change in
        // width extends the fill to the right from a fixed left edge.
        var rect = some.Fill().Transform;
        (rect.AnchorMax, rect.Pivot) = (new(0, 1), new(0, 0.5f));
        return Ui.Layer(Ui.Layer(all, some).With(out AspectFitter fitter).Size(0, 26)).With<Element, SegmentedMeter>(meter =>
        {
            // The box has a set height of 26, and the fitter derives the width from it. The meter
            // gets the fitter along with both images.
            fitter.Mode = AspectMode.HeightControlsWidth;
            (meter.maxImage, meter.fillImage, meter.aspectRatioFitter) = (all.Component, some.Component, fitter);
            (meter.maxColor, meter.fillColor) = (Color.White.WithAlpha(0.25f), Color.White);
        }).With(out SegmentsAtWork _);
    }

    private static Element Tiers()
    {
        var slot = Ui.Image().Size(40, 40).As(out var mark);
        var bar = Parts.Bar(Palette.Coral, out var fill);
        var readout = Ui.Text("", Look.Small).As(out var text);
        return Ui.Column(slot, bar, readout.Set(label => label.Style = label.Style.At(Align.Center))).Gap(4).With<Element, TieredScoreMeter>(meter =>
        {
            (meter.meter, meter.readout) = (fill, text);
            // There is a single tier, so 0 is the one index that TiersAtWork can select.
            meter.tiers = [new(mark, Assets.Get<Sprite>("art/tokens/medal"))];
        }).With(out TiersAtWork _);
    }

    /// <summary>
    /// Unlike the meters above, this one has no component that sets a sample value; the level is
    /// left to Battery.
    /// </summary>
    private static Element BatterySign()
    {
        // The inset of 5 on each side leaves the level 54 by 22 within the frame of 64 by 32.
        var level = Ui.Image().Set(image => (image.Type, image.Corners) = (ImageType.Filled, 4)).Fill(5, 5, 5, 5);
        return Ui.Layer(Ui.Layer(level).Back(new(Color.Clear, 8, Palette.Ink, 3)).Size(64, 32).Place(Align.Center)).Size(0, 48)
            .With<Element, Battery>(battery =>
            {
                battery.batteryFillReference = level.Component;
                // The stops run from 0 to 1, with coral at 0.4 and sun at 0.6 between the two
                // ends.
                battery.colorGradient = new([new(0, Palette.Berry), new(0.4f, Palette.Coral), new(0.6f, Palette.Sun), new(1, Palette.Teal)]);
            });
    }

    private static Element Waiting()
    {
        var arc = Parts.Arc(Palette.Teal, 0.7f, 7).Size(48, 48).Place(Align.Center);
        // The spinner sits on the outer layer but is given the arc's transform, so what it does to
        // the wheel leaves the layer's place in the row alone.
        return Ui.Layer(arc).Size(0, 48).With<Element, LoadingSpinnerRoot>(spinner => spinner.LoadingWheel = arc.Transform);
    }

    private sealed class GaugeAtWork : Component
    {
        protected override void Start() => GetComponent<SegmentedTopHalfCircleGauge>()!.CurrentValue = 17;
    }

    private sealed class SegmentsAtWork : Component
    {
        protected override void Start()
        {
            var meter = GetComponent<SegmentedMeter>()!;
            // The layout only assigned the colour fields, so they are applied here before the
            // values are set.
            meter.UpdateMeterColor();
            meter.SetMeterValues(2, 3);
        }
    }

    private sealed class TiersAtWork : Component
    {
        protected override void Start()
        {
            var meter = GetComponent<TieredScoreMeter>()!;
            // The tier comes first, so that the score of 3 out of 4 is set with that tier
            // selected.
            meter.SetTier(0);
            meter.SetScore(3, 4);
        }
    }
}
