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

[Template("ui/FailedLogin")]
public class FailedLoginPV : ErrorPV, ILayout<FailedLoginPV>
{
    public static Element Layout(FailedLoginPV v) => v.Panel(StackName.Boot, ErrorPanels.FailedLogin, "offline", Palette.Sky,
        v.Words("The way in is blocked", "", "", Palette.SkyDeep),
        v.Controls(Parts.Button("Got it", () => v.Popper.Pop(), Look.Main).As(out v.Ok)));
}
