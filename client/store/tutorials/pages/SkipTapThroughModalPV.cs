/*
 * Gives the skip confirmation its own template and text for the introduction. The button handlers
 * and the stored answer come from the base class, so a caller reads the same result enum.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>The skip confirmation for the tap-through pages.</summary>
[Template("ui/SkipTapThrough")]
public class SkipTapThroughModalPV : SkipTutorialModalPV, ILayout<SkipTapThroughModalPV>
{
    public static Element Layout(SkipTapThroughModalPV v) => Parts.Popup(
        "runners/wren",
        Palette.Sky,
        Ui.Text("Skip the introduction?", Look.Title),
        Ui.Text("It is four pages. They wait for you in the settings, under Tutorials.", Look.Body),
        Parts.Button("Keep reading", v.OnCancelButton, Look.Main).OnBackKey(),
        Parts.Button("Skip it", v.OnSkipButton));
}
