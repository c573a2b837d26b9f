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

[Template("ui/ReconnectingError")]
public class ReconnectingErrorPV : ErrorPV, ILayout<ReconnectingErrorPV>
{
    public static Element Layout(ReconnectingErrorPV v) => v.Panel(StackName.Critical, ErrorPanels.ReconnectingError, "offline", Palette.Sky,
        v.Words("Connection lost", "Keep running. The trail is looking for you.", "Reconnecting", Palette.SkyDeep),
        v.Controls(
            Parts.Button("", (Action?)null).As(out v.Ok).Inactive(),
            Parts.Button("Leave run", v.OnDoAction, Look.QuietOnNight).As(out v.Exit!)));
}
