/*
 * Supplies the picture and wording for a map whose time ran out; MapSummaryPV builds the popup and
 * handles its buttons.
 */
namespace Trailvex.Client.Map;

[Template("ui/ExpiredMapSummary")]
public class ExpiredMapSummaryPV : MapSummaryPV, ILayout<ExpiredMapSummaryPV>
{
    public static Element Layout(ExpiredMapSummaryPV v) => v.Popup(
        MapParts.Header("dusk", 300, Ui.Image("art/map/start").Size(230, 230).Place(Align.Bottom, 0, 14)),
        "Time's up",
        "The Raiders have moved on. What you collected is yours, and a new road is waiting.",
        "Next map");
}
