/*
 * Lays out and fills one row of the stat list: icon, effect text and meter. The meter is two
 * copies of the same image, with the coloured one cut to the stat's share of its maximum over a
 * plain one.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>One gear stat, with its value as a segmented meter.</summary>
public class GearStatListItem : ListItem, ILayout<GearStatListItem>
{
    internal Image Icon = null!;
    internal Label Effect = null!;
    internal SegmentedMeter SegmentedMeter = null!;

    public static Element Layout(GearStatListItem v)
    {
        // The coloured piece is anchored and pivoted at the left edge, so it grows to the right.
        var (all, some) = (Piece().Fill(), Piece().Fill());
        (some.Transform.AnchorMax, some.Transform.Pivot) = (new(0, 1), new(0, 0.5f));
        var meter = Ui.Layer(all, some).Size(0, 24).Place(Align.Right).With(out AspectFitter fitter).With(out v.SegmentedMeter);
        fitter.Mode = AspectMode.HeightControlsWidth;
        (v.SegmentedMeter.maxImage, v.SegmentedMeter.fillImage, v.SegmentedMeter.aspectRatioFitter) = (all.Component, some.Component, fitter);
        v.SegmentedMeter.maxColor = Palette.SandEdge;
        return Ui.Row(Ui.Image().As(out v.Icon).Size(32, 32), Ui.Text("", Look.Label).As(out v.Effect).Flex(), Ui.Layer(meter).Size(150, 24))
            .AlignTo(Align.Left).Back(Look.Card).Padding(18, 0).Gap(14).Size(0, 60);
    }

    public async FrameTask Fill(GearStat stat)
    {
        (Effect.Text, Icon.Color) = (stat.Effect, stat.Color);
        if (stat.IconReference != null)
            Icon.Sprite = await stat.IconReference.LoadCached();
        SegmentedMeter.SetMeterFillColor(stat.Color);
        SegmentedMeter.SetMeterValues(stat.Value, stat.MaxValue);
        // The fill is sized a frame later, when the layout has had a chance to give the meter its
        // size. The row may have been destroyed by then.
        await FrameTask.NextFrame();
        if (this.Exists())
            SegmentedMeter.ResizeMeterFill();
    }

    private static Element<Image> Piece() => Ui.Image("art/icons/bolt").Set(image => image.PreserveAspect = false);
}
