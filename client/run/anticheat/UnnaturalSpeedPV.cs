using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

[Template("ui/UnnaturalSpeed")]
public class UnnaturalSpeedPV : PanelView, ILayout<UnnaturalSpeedPV>
{
    public static Element Layout(UnnaturalSpeedPV v)
    {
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
