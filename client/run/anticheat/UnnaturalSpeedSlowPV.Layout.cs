namespace Trailvex.Client;

[Template("ui/UnnaturalSpeedSlow")]
public partial class UnnaturalSpeedSlowPV : ILayout<UnnaturalSpeedSlowPV>
{
    public static Element Layout(UnnaturalSpeedSlowPV v)
    {
        v.panelType = new("panels/UnnaturalSpeedSlow");
        v.provider = new("panels/CriticalProvider");
        var timer = Ui.Column(
            RunPopup.Title("Still there?"),
            RunPopup.Words("Run for {resumeDuration} seconds and the mission goes on.").As(out v.messageText),
            Ui.Text("", Look.Hero.At(Align.Center)).As(out v.timeRemainingText),
            Ui.Layer(
                Ui.Shape(new(Palette.Sand, 10)).Fill(),
                Ui.Image().As(out v.meterFill).Set(fill =>
                {
                    (fill.Color, fill.Corners) = (Palette.Coral, 10);
                    (fill.Type, fill.Fill) = (ImageType.Filled, FillMethod.Left);
                }).Fill()
            ).Size(0, 20)
        ).Gap(20);
        var expired = Ui.Column(
            RunPopup.Title("The road has gone quiet"),
            RunPopup.Words("Nobody was running, so the mission is over. There will be another."),
            RunPopup.MainButton("Back home", v.OnReturnHome)
        ).Gap(20).Inactive();
        (v.timerView, v.expiredView) = (timer.Object, expired.Object);
        return RunPopup.Frame(RunPopup.Drawing("art/runners/ansel"), timer, expired);
    }
}
