/*
 * Builds the popup that explains pulses and wires its two buttons to the view's handlers. The back
 * key is bound to the text button, so going back counts as a cancel.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

[Template("ui/PulseInfo")]
public partial class PulseInfoModalPV : ILayout<PulseInfoModalPV>
{
    public static Element Layout(PulseInfoModalPV v) => Parts.Popup(
        "tokens/pulse",
        Palette.Pine,
        Ui.Text("Pulses", Look.Title),
        Ui.Text(
            "Runs and live events give you pulses. On the map you throw them at what blocks the trail. A pulse is good for one throw, "
            + "so throw it at something.",
            Look.Body),
        Parts.Button("Got it", v.OnCompletePressed, Look.Main),
        Parts.TextButton("Later", v.OnCancelPressed).OnBackKey());
}
