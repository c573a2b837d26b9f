/*
 * Builds the popup that asks how to set the baseline pace. Each button is bound to a handler of
 * the view, which records the answer and ends the popup, so the layout holds no state. The back
 * key acts as Cancel.
 */
namespace Trailvex.Client.UI;

[Template("ui/ChooseCalibrationMethod")]
public partial class ChooseCalibrationMethodModalPV : ILayout<ChooseCalibrationMethodModalPV>
{
    private const string Explanation =
        "Slow, baseline, fast: the game measures all three from the pace that feels easy to you. Run a little, and it finds out. Or tell it.";

    public static Element Layout(ChooseCalibrationMethodModalPV v) => Parts.Popup(
        "runners/wren",
        Palette.Sky,
        Ui.Text("Your baseline pace", Look.Title),
        Ui.Text(Explanation, Look.Body),
        Parts.Button("Find it on a run", v.OnCalibrationMissionPressed, Look.Main, "run"),
        Parts.Button("Set it by hand", v.OnManualPaceCalibrationPressed),
        Parts.TextButton("Cancel", v.OnCancelPressed).OnBackKey());
}
