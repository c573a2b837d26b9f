using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/CriticalError")]
public class CriticalErrorPV : ErrorPV, ILayout<CriticalErrorPV>
{
    public static Element Layout(CriticalErrorPV v) => v.Panel(StackName.Critical, ErrorPanels.CriticalError, "warning", Palette.Coral,
        v.Words("", "", "", Palette.CoralDeep),
        v.Controls(Parts.Button("Start again", v.OnDoAction, Look.Main).As(out v.Ok)));

    /// <summary>A lost connection is no fault of the game, and the player can do something about it.</summary>
    internal void ShowCause(bool isConnectionLost) => (Header.Text, Message.Text, Action.Text) = isConnectionLost
        ? ("The trail is out of reach", "The game has lost the way to its service.", "Check your connection, then start again.")
        : ("The game has tripped", "Something went wrong, and the game can't go on like this. A fresh start helps.", "If it happens again, send us a report.");
}
