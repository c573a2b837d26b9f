namespace Trailvex.Client;

/// <summary>Asks whether the player really wants to leave the lobby, and the party with it.</summary>
[Template("ui/ConfirmExitLobby")]
public class ConfirmExitLobbyPV : TweenedPanelView, ILayout<ConfirmExitLobbyPV>
{
    private PanelPopper popper = null!;

    public static Element Layout(ConfirmExitLobbyPV v)
    {
        var popup = Parts.Popup(
            Ui.Text("Leave the lobby?", Look.Title),
            Ui.Text("Your team stays here. The road does too.", Look.Body),
            Parts.Button("Stay", () => v.popper.Pop(), Look.Main),
            Parts.Button("Leave", v.Leave));
        v.popper = popup.Object.AddPopper("Main");
        return popup;
    }

    private FrameTask Leave() => throw new NotImplementedException();
}
