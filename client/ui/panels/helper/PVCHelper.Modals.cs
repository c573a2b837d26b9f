/*
 * Shows a modal through its controller and returns the player's answer. Both paths find the
 * controller with GetPVC and give its Ask a local function that runs the set-up action, pushes the
 * modal and waits in WaitForAnswer. PushMainModal then pops the modal itself, while the
 * PVCActionThenPushModal methods leave it on the stack for the caller to remove.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>
/// Pushes modals and waits for their answers. The result is (false, default) when the modal could not be shown. Unless a method says otherwise, the
/// caller pops the modal.
/// </summary>
public partial class PVCHelper
{
    /// <summary>
    /// All three type arguments must be spelled out by the caller: action mentions only T, and C#
    /// doesn't infer the others from constraints.
    /// </summary>
    public Task<(bool Pushed, Tresult? Result)> MainPVCActionThenPushModal<T, Tpv, Tresult>(PanelType panelType, Action<T>? action)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView =>
        PVCActionThenPushModal<T, Tpv, Tresult>(MainStack, MainProvider, panelType, action);

    public Task<(bool Pushed, Tresult? Result)> MainPVCActionThenPushModal<T, Tpv, Tresult>(PanelTypeAssetReference panelType, Action<T>? action)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView =>
        PVCActionThenPushModal<T, Tpv, Tresult>(MainStack, MainProvider, panelType, action);

    public Task<(bool Pushed, Tresult? Result)> CriticalPVCActionThenPushModal<T, Tpv, Tresult>(PanelTypeAssetReference panelType, Action<T>? action)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView =>
        PVCActionThenPushModal<T, Tpv, Tresult>(CriticalStack, CriticalProvider, panelType, action);

    /// <summary>Pushes a modal on the main stack, waits for its answer and pops it.</summary>
    public Task<(bool Pushed, Tresult? Result)> PushMainModal<T, Tpv, Tresult>(PanelTypeAssetReference panelType)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView =>
        PushMainModal<T, Tpv, Tresult>(panelType, _ => { });

    /// <summary>Runs <paramref name="action"/> on the modal's controller, pushes it on the main stack, waits for its answer and pops it.</summary>
    public async Task<(bool Pushed, Tresult? Result)> PushMainModal<T, Tpv, Tresult>(PanelTypeAssetReference panelType, Action<T> action)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView
    {
        var controller = await GetPVC<T>(MainProvider, panelType);
        // The default of the tuple is false with a default Result, so check Pushed before using
        // the answer.
        return controller.Exists() ? await controller.Ask(PushAndPop) : default;

        async Task<(bool, Tresult?)> PushAndPop()
        {
            // The set-up waits until Ask calls this function. A failure returns before the try
            // block, so no pop is attempted for a modal that was not pushed.
            if (!TrySetUp(controller, action, nameof(PushMainModal)))
                return default;
            // Loaded outside the try block because the finally block needs the stack too.
            var stack = await MainStack.LoadCached();
            try
            {
                await stack.PushAsync(controller).InThisSession();
                return await WaitForAnswer(controller);
            }
            finally
            {
                // Runs after an answer, an exception or a cancelled session alike, and the caller
                // gets the result only once the pop has ended. It names the controller because
                // another panel may lie above the modal by now.
                await stack.PopSpecificAsync(controller);
            }
        }
    }

    public async Task<(bool Pushed, Tresult? Result)> PVCActionThenPushModal<T, Tpv, Tresult>(
        PanelStackSystemAssetReferenece stackAsset, PanelViewControllerProviderAssetReferenece providerAsset, PanelType panelType, Action<T>? action)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView
    {
        var controller = await GetPVC<T>(providerAsset, panelType);
        return controller.Exists() ? await controller.Ask(PushAndWait) : default;

        async Task<(bool, Tresult?)> PushAndWait()
        {
            if (!TrySetUp(controller, action, nameof(PVCActionThenPushModal)))
                return default;
            // No finally block follows, so after an answer the modal is still on the stack. The
            // caller removes it, for instance with PopMain and the controller.
            await Push(stackAsset, controller);
            return await WaitForAnswer(controller);
        }
    }

    /// <summary>A modal has no view when it was popped, or its scene unloaded, before it could appear.</summary>
    private static async FrameTask<(bool Pushed, Tresult? Result)> WaitForAnswer<Tpv, Tresult>(KelvadiPVCModalBehaviour<Tpv, Tresult> modal)
        where Tpv : PanelViewBase, IModalPanelView =>
        modal.View == null ? default : (true, await modal.WaitForModalCompletedOrCancelled().InThisSession());

    /// <summary>
    /// The type is loaded before the controller is looked up, so an exception from loading it
    /// surfaces before the action has run.
    /// </summary>
    private async Task<(bool Pushed, Tresult? Result)> PVCActionThenPushModal<T, Tpv, Tresult>(
        PanelStackSystemAssetReferenece stackAsset,
        PanelViewControllerProviderAssetReferenece providerAsset,
        PanelTypeAssetReference panelType,
        Action<T>? action)
        where T : KelvadiPVCModalBehaviour<Tpv, Tresult>, IPanelViewController
        where Tpv : PanelViewBase, IModalPanelView =>
        await PVCActionThenPushModal<T, Tpv, Tresult>(stackAsset, providerAsset, await panelType.LoadCached(), action);
}
