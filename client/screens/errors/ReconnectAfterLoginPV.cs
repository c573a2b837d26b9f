namespace Trailvex.Client;

[Template("ui/ReconnectAfterLogin")]
public class ReconnectAfterLoginPV : ErrorPV, ILayout<ReconnectAfterLoginPV>
{
    public static Element Layout(ReconnectAfterLoginPV v) => v.Panel("Critical", "ReconnectAfterLogin", "run", Palette.Coral,
        v.Words("Your team still runs", "The last mission isn't over. They have kept your place.", "", Palette.Berry),
        v.Controls(
            Parts.Button("Leave it", v.Decline).As(out v.Exit!),
            Parts.Button("Catch up", v.OnDoAction, Look.Main).As(out v.Ok)));

    private void Decline()
    {
        CompletePvc();
        Popper.Pop();
    }
}
