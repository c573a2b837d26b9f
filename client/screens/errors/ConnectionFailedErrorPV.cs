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

[Template("ui/ConnectionFailedError")]
public class ConnectionFailedErrorPV : ErrorPV, ILayout<ConnectionFailedErrorPV>
{
    public static Element Layout(ConnectionFailedErrorPV v) => v.Panel(StackName.Critical, ErrorPanels.ConnectionFailedError, "offline", Palette.Sky,
        v.Words("The trail is out of reach", "The game has to start again to find it.", "", Palette.SkyDeep),
        v.Controls(Parts.Button("Start again", v.OnDoAction, Look.Main).As(out v.Ok)));
}
