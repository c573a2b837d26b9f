/*
 * Supplies the picture and wording for a completed map. MapSummaryPV builds the popup, where the
 * note gives way to any rewards.
 */
namespace Trailvex.Client.Map;

[Template("ui/ClearedMapSummary")]
public class ClearedMapSummaryPV : MapSummaryPV, ILayout<ClearedMapSummaryPV>
{
    public static Element Layout(ClearedMapSummaryPV v) => v.Popup(
        MapParts.Header("sunrise", 300, Ui.Image("art/map/stronghold-cleared").Size(270, 270).Place(Align.Bottom, 0, 10)),
        "Map complete!",
        "The Raiders took everything with them. The road is yours again.",
        "Claim");
}
