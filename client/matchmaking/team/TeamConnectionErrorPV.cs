namespace Trailvex.Client;

/// <summary>Tells that a friend's party can't be reached.</summary>
[Template("ui/TeamConnectionError")]
public class TeamConnectionErrorPV : TweenedPanelView, ILayout<TeamConnectionErrorPV>
{
    private PanelPopper popper = null!;

    public static Element Layout(TeamConnectionErrorPV v)
    {
        var popup = Parts.Popup(
            Ui.Text("No way through", Look.Title),
            Ui.Text("The team's meeting place did not answer. Check your connection, then try the code again.", Look.Body),
            Parts.Button("Got it", () => v.popper.Pop(), Look.Main).With<Element, TriggerButtonOnAndroidBackButtonPressed>(_ => { }));
        v.popper = popup.Object.AddPopper("Main");
        return popup;
    }
}
