/*
 * Builds the popup that says the run was ended for going too fast, with one button, also bound to
 * the back key, that closes it.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

[Template("ui/UnnaturalSpeed")]
public class UnnaturalSpeedPV : PanelView, ILayout<UnnaturalSpeedPV>
{
    public static Element Layout(UnnaturalSpeedPV v)
    {
        // Declared first because the button's callback captures it; the real popper can only be
        // made from the finished popup.
        PanelPopper popper = null!;
        var popup = Parts.Popup(
            "enemies/rustmoth",
            Palette.Sky,
            Ui.Text("Faster than any legs", Look.Title),
            Ui.Text("This mission only counts what you run. It is over; the next one starts on foot.", Look.Body),
            Parts.Button("All right", () => popper.Pop(), Look.Main).OnBackKey());
        popper = popup.Object.AddPopper(StackName.Critical);
        return popup;
    }
}
