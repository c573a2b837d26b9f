using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>The popup that advises turning Wi-Fi off before an outdoor run.</summary>
[Template("ui/TurnOffWifi")]
public class TurnOffWifiPV : TweenedPanelView, ILayout<TurnOffWifiPV>
{
    public static Element Layout(TurnOffWifiPV v) => Parts.Notice(
        StackName.Main,
        "Going outside?",
        "Turn off Wi-Fi first. It ends a few steps behind your door, and your run shouldn't.");
}
