/*
 * Builds a lore popup with a title, a text and a Close button, and swaps in other texts through
 * Setup. Layout fills the two label fields that Setup writes to, so it has to run first. Close and
 * the back key share one handler, which stores the result that MapLoreP0ModalPVC reads once the
 * popup has ended.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>A lore stone with a header and a text.</summary>
[Template("ui/MapLore")]
public class MapLoreP0ModalPV : AbstractGenericModalPopupPV<MapLoreP0ModalPVC, MapLoreP0ModalPV>, ILayout<MapLoreP0ModalPV>
{
    /// <summary>
    /// Layout puts this into the body label, so it stays readable until Setup replaces it.
    /// </summary>
    private const string Lore = "One road ties the valley together, from the lock to the high gate. It stays awake while somebody runs on it. "
        + "Where nobody does, the Raiders start building.";

    private static readonly ILog log = LogManager.GetLogger(nameof(MapLoreP0ModalPV));

    internal Label headerLabel = null!;
    internal Label bodyLabel = null!;

    public MapLoreP0ModalPVC.EMapLoreP0ModalResult LastResult { get; private set; }

    public static Element Layout(MapLoreP0ModalPV v) => Parts.Popup(
        "map/lore-stone",
        Palette.GuardTint,
        Ui.Text("The old road", Look.Title).As(out v.headerLabel),
        Ui.Text(Lore, Look.Body).As(out v.bodyLabel),
        Parts.Button("Close", v.OnCancelPressed).OnBackKey());

    public void Setup(string headerText, string bodyText) => (headerLabel.Text, bodyLabel.Text) = (headerText, bodyText);

    public void OnCancelPressed()
    {
        // Set before OnCancelled, which ends the popup.
        LastResult = MapLoreP0ModalPVC.EMapLoreP0ModalResult.Cancelled;
        OnCancelled();
    }

    public override void OnShowPopup() => log.Info("MapLoreP0ModalPV.OnShowPopup: showing map lore p0 modal");

    public override void OnHidePopup() => log.Info("MapLoreP0ModalPV.OnHidePopup: hiding map lore p0 modal");
}
