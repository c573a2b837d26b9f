/*
 * Lays out the login failure panel with two empty texts, because FailedLoginPVC writes the message
 * and the retry countdown at run time.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/FailedLogin")]
public class FailedLoginPV : ErrorPV, ILayout<FailedLoginPV>
{
    public static Element Layout(FailedLoginPV v) => v.Panel(StackName.Boot, ErrorPanels.FailedLogin, "offline", Palette.Sky,
        v.Words("The way in is blocked", "", "", Palette.SkyDeep),
        v.Controls(Parts.Button("Got it", () => v.Popper.Pop(), Look.Main).OnBackKey().As(out v.Ok)));
}
