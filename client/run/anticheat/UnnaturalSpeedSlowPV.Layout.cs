/*
 * Builds the popup as two columns, a countdown and an expired notice, and hands the parts that
 * change to the view's fields for the other half of the class to update.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

[Template("ui/UnnaturalSpeedSlow")]
public partial class UnnaturalSpeedSlowPV : ILayout<UnnaturalSpeedSlowPV>
{
    public static Element Layout(UnnaturalSpeedSlowPV v)
    {
        v.panelType = new(RunPanels.UnnaturalSpeedSlow);
        v.provider = new(StackName.Critical.ProviderId);
        // The braces are plain text here, not interpolation; Initialize puts the number in. The
        // empty label gets its text from Update.
        var timer = Ui.Column(
            Ui.Text("Still there?", Look.Title),
            Ui.Text("Run for {resumeDuration} seconds and the mission goes on.", Look.Body).As(out v.messageText),
            Ui.Text("", Look.Hero.At(Align.Center)).As(out v.timeRemainingText),
            Parts.Bar(Palette.Coral, out v.meterFill, 20)
        ).Gap(16);
        // Starts inactive, as both columns sit in one popup.
        var expired = Ui.Column(
            Ui.Text("The road has gone quiet", Look.Title),
            Ui.Text("You weren't running, so the mission is over for you. There will be another.", Look.Body),
            Parts.Button("Back home", v.OnReturnHome, Look.Main).OnBackKey()
        ).Gap(16).Inactive();
        (v.timerView, v.expiredView) = (timer.Object, expired.Object);
        return Parts.Popup("runners/ansel", Palette.Sky, timer, expired);
    }
}
