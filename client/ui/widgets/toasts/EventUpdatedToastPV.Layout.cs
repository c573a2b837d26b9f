/*
 * Builds the live event toast from a trophy icon and the layout of EventProgressBar. The caption
 * serves as the toast's message label, and progressBar is assigned here for the later Setup call.
 */
using Trailvex.Client.Events;

namespace Trailvex.Client.UI;

[Template("ui/EventToast")]
public partial class EventUpdatedToastPV : ILayout<EventUpdatedToastPV>
{
    public static Element Layout(EventUpdatedToastPV v)
    {
        v.startFillSoundEvent = Parts.Sound("Fill_Start");
        v.stopFillSoundEvent = Parts.Sound("Fill_Stop");
        return Parts.Toast(
            v,
            Look.CardToast,
            Parts.ToastIcon("trophy", Palette.Ink, Palette.Coral),
            EventProgressBar.ToastLayout(Ui.Text("LIVE EVENT", Look.Cap.On(Palette.CoralDeep)).As(out v.message), out v.progressBar));
    }
}
