using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>Advises runners to leave the Wi-Fi before it leaves them.</summary>
[Template("ui/TurnOffWifi")]
public class TurnOffWifiPV : TweenedPanelView, ILayout<TurnOffWifiPV>
{
    public static Element Layout(TurnOffWifiPV v) => Parts.Notice(
        StackName.Main,
        "Going outside?",
        "Turn off Wi-Fi first. It ends a few steps behind your door, and your run shouldn't.");
}
