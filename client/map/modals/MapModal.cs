using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>What the modals of the map have in common.</summary>
internal static class MapModal
{
    /// <summary>Pushes a modal on the main stack and waits for its answer. The modal stays until the result is disposed.</summary>
    public static async FrameTask<AnsweredModal<TResult>> Push<T, TView, TResult>(PanelTypeAssetReference panelType, Action<T> setUp)
        where T : KelvadiPVCModalBehaviour<TView, TResult> where TView : PanelViewBase, IModalPanelView
    {
        T? controller = null;
        var (displayed, result) = await PVCHelper.Instance.MainPVCActionThenPushModal<T, TView, TResult>(panelType, pvc => setUp(controller = pvc));
        return new(displayed ? controller : null, result);
    }
}
