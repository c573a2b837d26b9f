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

/// <summary>Tells that a friend's party can't be reached.</summary>
[Template("ui/TeamConnectionError")]
public class TeamConnectionErrorPV : TweenedPanelView, ILayout<TeamConnectionErrorPV>
{
    public static Element Layout(TeamConnectionErrorPV v) => Parts.Notice(
        StackName.Main,
        "No way through",
        "The team's meeting place did not answer. Check your connection, then try the code again.");
}
