/*
 * Lays out the lost connection panel. The OK button is inactive but still created, because the
 * controller's code reaches it through Ok. The animation takes "Reconnecting" as the text to put
 * its dots after.
 */
using Trailvex.Client.UI;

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
