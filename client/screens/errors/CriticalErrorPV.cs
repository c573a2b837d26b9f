using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/CriticalError")]
public class CriticalErrorPV : ErrorPV, ILayout<CriticalErrorPV>
{
    public static Element Layout(CriticalErrorPV v) => v.Panel(StackName.Critical, ErrorPanels.CriticalError, "warning", Palette.Coral,
        v.Words("", "", "", Palette.CoralDeep),
        v.Controls(Parts.Button("Start again", v.OnDoAction, Look.Main).As(out v.Ok)));

    /// <summary>Shows the texts for a lost connection, which the player can fix, or those for a fault of the game.</summary>
    internal void ShowCause(bool isConnectionLost) => (Header.Text, Message.Text, Action.Text) = isConnectionLost
        ? ("The trail is out of reach", "The game has lost the way to its service.", "Check your connection, then start again.")
        : ("The game has tripped", "Something went wrong, and the game can't go on like this. A fresh start helps.", "If it happens again, send us a report.");

    /// <summary>Without a connection, a restart waits some seconds for the retries of the last analytics events.</summary>
    internal void ShowRestarting() => Action.Text = "Starting again...";
}
