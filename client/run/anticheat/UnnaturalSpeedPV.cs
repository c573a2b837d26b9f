namespace Trailvex.Client;

[Template("ui/UnnaturalSpeed")]
public class UnnaturalSpeedPV : PanelView, ILayout<UnnaturalSpeedPV>
{
    public static Element Layout(UnnaturalSpeedPV v)
    {
        PanelPopper popper = null!;
        var popup = RunPopup.Frame(
            RunPopup.Drawing("art/enemies/rustmoth"),
            RunPopup.Title("Faster than any legs"),
            RunPopup.Words("This mission only counts what you run. It is over; the next one starts on foot."),
            RunPopup.MainButton("All right", () => popper.Pop()));
        popper = popup.Object.AddPopper("Critical");
        return popup;
    }
}
