/*
 * Builds the push message toast, with a title, a body of at most two lines and a close button.
 */
namespace Trailvex.Client.UI;

[Template("ui/NotificationToast")]
public partial class NotificationToastPV : ILayout<NotificationToastPV>
{
    public static Element Layout(NotificationToastPV v)
    {
        var toast = Parts.Toast(
            v,
            Look.NightToast,
            Parts.ToastIcon("bell", Palette.Sun, Palette.PineUp),
            Parts.Texts(
                Parts.Name("", Look.Label.On(Palette.Paper)).As(out v.titleText),
                Ui.Text("", Look.Small.On(Palette.Mist)).As(out v.message).Set(text => text.MaxLines = 2)),
            Ui.Button(v.OnClose, Parts.Icon("close", Palette.Mist)).Size(72, 72));
        // A tap on the background hides the toast and follows the deep link, while the close
        // button only hides it.
        v.background.SceneObject.GetOrAddComponent<Button>().OnClick.Bind(v.OnClick);
        return toast;
    }
}
