/*
 * Builds the steps-mode popup: a coloured banner with an icon, above a title, the explanation and
 * one confirming button. It also fills the texts and swatches that SetAsWarning picks from, so
 * Layout has to run before that method.
 */
namespace Trailvex.Client.UI;

[Template("ui/StepsModeDisclosure")]
public partial class StepsModeDisclosurePV : ILayout<StepsModeDisclosurePV>
{
    private const string Explanation = "On a treadmill, or where the phone can't see the sky, the game counts your steps and works out the rest from them. "
        + "Distance and pace are then a good guess, not a measurement.";

    public static Element Layout(StepsModeDisclosurePV v)
    {
        (v.infoTitle, v.warningTitle) = ("Running by steps", "Only steps count now");
        (v.redColor, v.blueColor) = (Parts.Swatch("UpgradeRed"), Parts.Swatch("LightBlue"));
        var banner = Ui.Layer(
            Ui.Image().As(out v.bgImage).Set(ground => ground.Color = v.blueColor).Fill(),
            Parts.Icon("steps", Palette.Ink, 72).Place(Align.Center)).Size(0, 150);
        // The title starts empty because SetAsWarning supplies it. The button, which the back key
        // also triggers, calls OnFinished, so both confirm the popup.
        return Parts.PopupFrame(Ui.Column(
            banner,
            Ui.Column(
                Ui.Text("", Look.Title).As(out v.titleText),
                Ui.Text(Explanation, Look.Body),
                Parts.Button("Got it", v.OnFinished, Look.Main).OnBackKey()
            ).Padding(28, 24).Gap(16)).Back(Look.Popup).Clip(), out _);
    }
}
