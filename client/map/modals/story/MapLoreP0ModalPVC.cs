using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Shows a piece of the valley's lore. It can only be closed.</summary>
public class MapLoreP0ModalPVC : KelvadiPVCModalBehaviour<MapLoreP0ModalPV, MapLoreP0ModalPVC.EMapLoreP0ModalResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MapLoreP0ModalPVC));

    /// <summary>Before the view has been loaded this does nothing, and the view shows its own texts.</summary>
    public void Setup(string headerText, string bodyText) => View?.Setup(headerText, bodyText);

    public override async FrameTask<EMapLoreP0ModalResult> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? View!.LastResult : EMapLoreP0ModalResult.Cancelled;

    public enum EMapLoreP0ModalResult
    {
        None = 0,
        Cancelled = 1,
    }
}
