/*
 * Fetches a panel's controller from a provider, lets the caller configure it and pushes it on the
 * matching stack. The public wrappers pick one of the five pairs of stack and provider. Calls with
 * a panel type reference load the type first, then join the overload for a loaded PanelType, which
 * does the work. TrySetUp guards the action and also serves the modal methods.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>
/// Runs a set-up action on a panel's controller, then pushes the panel. False if there is no such controller, or the action is null or throws.
/// </summary>
public partial class PVCHelper
{
    public Task<bool> MainPVCActionThenPush<T>(PanelType panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(MainStack, MainProvider, panelType, action);

    public Task<bool> MainPVCActionThenPush<T>(PanelTypeAssetReference panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(MainStack, MainProvider, panelType, action);

    public Task<bool> TutorialPVCActionThenPush<T>(PanelType panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(TutorialStack, TutorialProvider, panelType, action);

    public Task<bool> TutorialPVCActionThenPush<T>(PanelTypeAssetReference panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(TutorialStack, TutorialProvider, panelType, action);

    public Task<bool> LoadingPVCActionThenPush<T>(PanelType panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(LoadingStack, LoadingProvider, panelType, action);

    public Task<bool> LoadingPVCActionThenPush<T>(PanelTypeAssetReference panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(LoadingStack, LoadingProvider, panelType, action);

    public Task<bool> ToastPVCActionThenPush<T>(PanelType panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(ToastStack, ToastProvider, panelType, action);

    public Task<bool> ToastPVCActionThenPush<T>(PanelTypeAssetReference panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(ToastStack, ToastProvider, panelType, action);

    public Task<bool> CriticalPVCActionThenPush<T>(PanelType panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(CriticalStack, CriticalProvider, panelType, action);

    public Task<bool> CriticalPVCActionThenPush<T>(PanelTypeAssetReference panelType, Action<T>? action) where T : class, IPanelViewController =>
        PVCActionThenPush(CriticalStack, CriticalProvider, panelType, action);

    public async Task<bool> PVCActionThenPush<T>(
        PanelStackSystemAssetReferenece stackAsset, PanelViewControllerProviderAssetReferenece providerAsset, PanelType panelType, Action<T>? action)
        where T : class, IPanelViewController
    {
        var controller = await GetPVC<T>(providerAsset, panelType);
        // The action runs only on a controller that was found, and before the push, so the panel
        // is configured when it appears. On failure the stack stays untouched.
        if (controller == null || !TrySetUp(controller, action, nameof(PVCActionThenPush)))
            return false;
        // An exception or cancellation from the push reaches the caller. Only a failing action is
        // turned into false.
        await Push(stackAsset, controller);
        return true;
    }

    private async Task<bool> PVCActionThenPush<T>(
        PanelStackSystemAssetReferenece stackAsset,
        PanelViewControllerProviderAssetReferenece providerAsset,
        PanelTypeAssetReference panelType,
        Action<T>? action)
        where T : class, IPanelViewController =>
        await PVCActionThenPush(stackAsset, providerAsset, await panelType.LoadCached(), action);

    /// <summary>
    /// The operation name is used only in the log entry, to tell which kind of push the action
    /// belonged to.
    /// </summary>
    private static bool TrySetUp<T>(T controller, Action<T>? action, string operation)
    {
        // Null gives false without a log entry. A caller with nothing to set up passes an empty
        // lambda instead, as PushMainModal does.
        if (action == null)
            return false;
        try
        {
            // The action has to finish synchronously: an async lambda returns at its first
            // incomplete await, and what it throws later is not caught here.
            action(controller);
            return true;
        }
        catch (Exception e)
        {
            log.Error($"Exception when executing {operation}'s action", e);
            return false;
        }
    }
}
