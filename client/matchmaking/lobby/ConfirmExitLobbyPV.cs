using Trailvex.Client.RunScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Asks whether the player really wants to leave the lobby, and the party with it.</summary>
[Template("ui/ConfirmExitLobby")]
public class ConfirmExitLobbyPV : TweenedPanelView, ILayout<ConfirmExitLobbyPV>
{
    public static Element Layout(ConfirmExitLobbyPV v)
    {
        PanelPopper popper = null!;
        var popup = Parts.Popup(
            Ui.Text("Leave the lobby?", Look.Title),
            Ui.Text("A team goes on without you. The road waits.", Look.Body),
            Parts.Button("Stay", () => popper.Pop(), Look.Main).OnBackKey(),
            Parts.Button("Leave", Leave));
        popper = popup.Object.AddPopper(StackName.Main);
        return popup;
    }

    /// <summary>Leaves the party or the match too.</summary>
    private static async FrameTask Leave()
    {
        if (await PVCHelper.Instance.GetMainPVC<RunPausedPVC>(new PanelTypeAssetReference(RunScreenPanels.RunPaused)) is { } pause)
            await pause.LeaveMission(false);
    }
}
