namespace Trailvex.Client;

[Template("ui/CriticalError")]
public class CriticalErrorPV : ErrorPV, ILayout<CriticalErrorPV>
{
    public static Element Layout(CriticalErrorPV v) => v.Panel("Critical", "CriticalError", "warning", Palette.Coral,
        v.Words("The game has tripped", "Something went wrong, and the game can't go on like this. A fresh start helps.", "If it happens again, send us a report.", Palette.CoralDeep),
        v.Controls(Parts.Button("Start again", v.OnDoAction, Look.Main).As(out v.Ok)));
}
