/*
 * Lays out the skip confirmation, whose two buttons lead to the handlers that store an answer. The
 * back key is tied to the button that keeps the run going.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/SkipTutorial")]
public partial class SkipTutorialModalPV : ILayout<SkipTutorialModalPV>
{
    public static Element Layout(SkipTutorialModalPV v) => Parts.Popup(
        "runners/wren",
        Palette.Sky,
        Ui.Text("Leave the practice run?", Look.Title),
        Ui.Text("You keep what you have earned. The road is open, with or without practice.", Look.Body),
        Parts.Button("Keep running", v.OnCancelButton, Look.Main, "run").OnBackKey(),
        Parts.Button("Skip it", v.OnSkipButton));
}
