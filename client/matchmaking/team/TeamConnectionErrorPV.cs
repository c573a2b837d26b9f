using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>The popup shown when a party server can't be reached.</summary>
[Template("ui/TeamConnectionError")]
public class TeamConnectionErrorPV : TweenedPanelView, ILayout<TeamConnectionErrorPV>
{
    public static Element Layout(TeamConnectionErrorPV v) => Parts.Notice(
        StackName.Main,
        "No way through",
        "The team's meeting place did not answer. Check your connection, then try the code again.");
}
