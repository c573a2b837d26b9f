/*
 * Lays out the offer to return to a running match. Accepting goes through OnDoAction, while
 * declining is handled here.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/ReconnectAfterLogin")]
public class ReconnectAfterLoginPV : ErrorPV, ILayout<ReconnectAfterLoginPV>
{
    public static Element Layout(ReconnectAfterLoginPV v) => v.Panel(StackName.Critical, ErrorPanels.ReconnectAfterLogin, "run", Palette.Sun,
        v.Words("Your run goes on", "The others are still out there, and your place is free.", "Do you want to catch up?", Palette.TealDeep),
        v.Controls(Parts.Button("Back to the run", v.OnDoAction, Look.Main).As(out v.Ok)),
        Parts.TextButton("Let them run", v.Decline).As(out v.Exit!));

    /// <summary>
    /// Marks the offer as complete on the controller before popping, so the flag is already set
    /// when the panel starts to close.
    /// </summary>
    private void Decline()
    {
        (pvc as ReconnectAfterLoginPVC)?.DoComplete();
        Popper.Pop();
    }
}
