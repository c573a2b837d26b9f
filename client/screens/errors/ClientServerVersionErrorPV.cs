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

[Template("ui/ClientServerVersionError")]
public class ClientServerVersionErrorPV : ErrorPV, ILayout<ClientServerVersionErrorPV>
{
    public static Element Layout(ClientServerVersionErrorPV v) => v.Panel(StackName.Boot, ErrorPanels.ClientServerVersionError, "down", Palette.Sun,
        v.Words("Time for new shoes", "", "", Palette.TealDeep),
        v.Controls(Parts.Button("Get the update", (Action?)null, Look.Main).As(out v.Ok)),
        Parts.TextButton("Not now", () => v.Popper.Pop()).As(out v.Exit!));
}
