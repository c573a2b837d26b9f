/*
 * Lays out the panel that asks for location access and leaves both reactions to GPSErrorPVC, which
 * connects them each time the panel is about to appear.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/GPSError")]
public class GPSErrorPV : ErrorPV, ILayout<GPSErrorPV>
{
    /// <summary>Called when the player presses "Not now".</summary>
    internal Action? Dismissed;

    /// <summary>
    /// The settings button has no handler here because the controller adds its own listener to Ok.
    /// </summary>
    public static Element Layout(GPSErrorPV v) => v.Panel(StackName.Critical, ErrorPanels.GPSError, "location", Palette.Coral,
        v.Words("Where are you?", "The valley moves when you do, but the game can't see your way.",
            "Switch location on and allow it. Without it a run stands still.", Palette.CoralDeep),
        v.Controls(Parts.Button("Open settings", (Action?)null, Look.Main).As(out v.Ok)),
        Parts.TextButton("Not now", () => v.Dismissed?.Invoke()).OnBackKey());
}
