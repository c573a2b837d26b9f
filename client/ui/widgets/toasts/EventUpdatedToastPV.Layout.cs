using Trailvex.Client.Events;

namespace Trailvex.Client.UI;

[Template("ui/EventToast")]
public partial class EventUpdatedToastPV : ILayout<EventUpdatedToastPV>
{
    public static Element Layout(EventUpdatedToastPV v)
    {
        v.startFillSoundEvent = Assets.Get<SoundEvent>("sound/events/Fill_Start");
        v.stopFillSoundEvent = Assets.Get<SoundEvent>("sound/events/Fill_Stop");
        var points = Ui.Text("", Look.Heading);
        var bar = Parts.Bar(Palette.Coral, out var fill, 20).To<EventProgressBar>().As(out v.progressBar);
        (v.progressBar.pointsText, v.progressBar.pointsMeterFill, v.progressBar.ContentRoot) = (points.Component, fill, bar.Transform);
        return Parts.Toast(
            v,
            Look.CardToast,
            Parts.ToastIcon("trophy", Palette.Ink, Palette.Coral),
            Ui.Column(Ui.Row(Ui.Text("LIVE EVENT", Look.Cap.On(Palette.CoralDeep)).As(out v.message).Flex(), points).AlignTo(Align.Left), bar).Gap(8));
    }
}
