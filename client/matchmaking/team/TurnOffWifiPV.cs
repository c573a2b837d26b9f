using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
