using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

[Template("ui/WaitForReconnect")]
public class WaitForReconnectPV : ErrorPV, ILayout<WaitForReconnectPV>
{
    public static Element Layout(WaitForReconnectPV v) => v.Panel(StackName.Critical, ErrorPanels.WaitForReconnect, "run", Palette.Sun,
        v.Words("Catching up", "You are back with the others as soon as something new comes up on the road.", "", Palette.TealDeep),
        Ui.Layer(Parts.Button("", (Action?)null).As(out v.Ok), Parts.Button("", (Action?)null).As(out v.ReportBug)).Inactive());
}
