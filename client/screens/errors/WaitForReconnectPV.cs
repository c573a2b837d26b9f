/*
 * Lays out a panel that the player can't close. Ok and ReportBug are created without handlers in
 * an inactive layer, only to fill the view's fields.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/WaitForReconnect")]
public class WaitForReconnectPV : ErrorPV, ILayout<WaitForReconnectPV>
{
    public static Element Layout(WaitForReconnectPV v) => v.Panel(StackName.Critical, ErrorPanels.WaitForReconnect, "run", Palette.Sun,
        v.Words("Catching up", "You are back with the others as soon as something new comes up on the road.", "", Palette.TealDeep),
        Ui.Layer(Parts.Button("", (Action?)null).As(out v.Ok), Parts.Button("", (Action?)null).As(out v.ReportBug)).Inactive());
}
