namespace Trailvex.Client;

/// <summary>Advises a runner to leave the Wi-Fi before it leaves him.</summary>
[Template("ui/TurnOffWifi")]
public class TurnOffWifiPV : TweenedPanelView, ILayout<TurnOffWifiPV>
{
    private PanelPopper popper = null!;

    public static Element Layout(TurnOffWifiPV v)
    {
        var popup = Parts.Popup(
            Ui.Text("Going outside?", Look.Title),
            Ui.Text("Turn off Wi-Fi first. It ends a few steps behind your door, and your run shouldn't.", Look.Body),
            Parts.Button("Got it", () => v.popper.Pop(), Look.Main).With<Element, TriggerButtonOnAndroidBackButtonPressed>(_ => { }));
        v.popper = popup.Object.AddPopper("Main");
        return popup;
    }
}
