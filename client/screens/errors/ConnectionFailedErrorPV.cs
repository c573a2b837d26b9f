/*
 * Builds the connection failure panel on the critical stack; its action line starts empty because
 * the controller writes the error there once the panel appears.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/ConnectionFailedError")]
public class ConnectionFailedErrorPV : ErrorPV, ILayout<ConnectionFailedErrorPV>
{
    public static Element Layout(ConnectionFailedErrorPV v) => v.Panel(StackName.Critical, ErrorPanels.ConnectionFailedError, "offline", Palette.Sky,
        v.Words("The trail is out of reach", "The game has to start again to find it.", "", Palette.SkyDeep),
        v.Controls(Parts.Button("Start again", v.OnDoAction, Look.Main).As(out v.Ok)));
}
