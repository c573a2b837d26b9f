/*
 * Builds the daily task toast and assigns the parts that the view animates. The ring holds the
 * count label. The bottom label is also the toast's message, so the controller's text appears
 * there and takes the colour that SetView gives messageBottom. The check mark is outlineImage,
 * which SetView shows for a complete task.
 */
namespace Trailvex.Client.UI;

[Template("ui/DailyTaskToast")]
public partial class DailyTaskUpdatedToastPV : ILayout<DailyTaskUpdatedToastPV>
{
    public static Element Layout(DailyTaskUpdatedToastPV v)
    {
        (v.messageColorTaskIncomplete, v.messageColorTaskComplete) = (Palette.Ink, Palette.TealDeep);
        v.ease = Ease.Linear; // keeps the sequence's initial delay as long as the slide-in
        v.startFillSoundEvent = Parts.Sound("Fill_Start");
        v.stopFillSoundEvent = Parts.Sound("Fill_Stop");
        return Parts.Toast(
            v,
            Look.CardToast,
            Parts.Ring(Palette.Teal, Ui.Text("", Look.Heading).As(out v.messageCount)).As(out v.CircleProgressMeter),
            Parts.Texts(
                Ui.Text("DAILY TASK", Look.Cap).As(out v.messageTop),
                Parts.ToastText("", Palette.Ink).Size(0, 54).As(out v.messageBottom).As(out v.message)),
            Ui.Image().As(out v.backgroundImage).Fill(),
            Ui.Image("art/icons/check").As(out v.outlineImage).Set(mark => mark.Color = Palette.Teal).Size(36, 36));
    }
}
