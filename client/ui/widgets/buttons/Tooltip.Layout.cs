/*
 * Builds the tooltip's elements and stores the parts in the fields that Setup, Fade and SetTexts
 * work on, so it must run before them.
 */
namespace Trailvex.Client.UI;

public partial class Tooltip : ILayout<Tooltip>
{
    public static Element Layout(Tooltip v)
    {
        // A square turned by 45 degrees, so that a corner forms the arrow's tip. The central pivot
        // lets Setup place the arrow by its middle.
        var arrow = Ui.Shape(new(Palette.Night, 3)).Size(20, 20).Place(Align.TopLeft).Set(shape => shape.Transform.Rotation = 45);
        (arrow.Transform.Pivot, v.carot) = (new(0.5f, 0.5f), arrow.Transform);
        var bubble = Ui.Layer(
            arrow,
            Ui.Column(
                Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.headerText),
                Ui.Text("", Look.Small.On(Palette.Mist)).As(out v.bodyText)
            ).Gap(4).Padding(18, 14).Back(Look.NightToast).With(out v.layoutElement)
        ).Fill().With(out v.canvasGroup).With<Element, ContentFitter>(fit => fit.Horizontal = fit.Vertical = FitMode.PreferredSize);
        // Anchor to a point, so that the bubble's width follows its text rather than its parent.
        (bubble.Transform.AnchorMin, bubble.Transform.AnchorMax) = (new(0.5f, 0), new(0.5f, 0));
        (v.layoutElement.PreferredWidth, v.layoutElement.Enabled) = (v.maxWidth, false);
        // Starts invisible, until Show fades it in.
        v.canvasGroup.Alpha = 0;
        return bubble;
    }
}
