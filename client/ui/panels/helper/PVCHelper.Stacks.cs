/*
 * Adds and removes panels on the five stacks that the helper holds. The named methods choose the
 * stack, and for a push by panel type also its provider, then pass on to the private Push, Pop and
 * ClearThenPush. Those load the assets, turn a panel type into its controller through the provider
 * and await the stack's transition. Pushes are bound to the current session with InThisSession,
 * while pops are awaited without it.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>
/// Pushes and pops, each of which completes when the transition has ended. A pop without a count removes one panel; a pop with a controller or view
/// removes that panel from anywhere in the stack.
/// </summary>
public partial class PVCHelper
{
    public Task PushMain(PanelTypeAssetReference panelType) => Push(MainStack, MainProvider, panelType);
    public Task PushMain(PanelType panelType) => Push(MainStack, MainProvider, panelType);
    public Task PushMain(IPanelViewController controller) => Push(MainStack, controller);
    public Task PopMain(int count = -1) => Pop(MainStack, count);
    public Task PopMain(IPanelViewController controller) => Pop(MainStack, controller);
    /// <summary>
    /// The private Pop takes a count or a controller, so the variant for a view loads the stack
    /// itself.
    /// </summary>
    public async Task PopMain(PanelViewBase view) => await (await MainStack.LoadCached()).PopSpecificAsync(view);

    /// <summary>Replaces everything on the main stack with this panel.</summary>
    public async Task ClearThenPushMain(PanelTypeAssetReference panelType)
    {
        // Both fields are read before the await, so stack and provider still belong together if
        // the public fields are reassigned while the type loads.
        var (stack, provider) = (MainStack, MainProvider);
        await ClearThenPush(stack, provider, await panelType.LoadCached());
    }

    public Task PushTutorial(PanelTypeAssetReference panelType) => Push(TutorialStack, TutorialProvider, panelType);
    public Task PushTutorial(PanelType panelType) => Push(TutorialStack, TutorialProvider, panelType);
    public Task PushTutorial(IPanelViewController controller) => Push(TutorialStack, controller);
    public Task PopTutorial(int count = -1) => Pop(TutorialStack, count);

    public Task PushLoading(PanelTypeAssetReference panelType) => Push(LoadingStack, LoadingProvider, panelType);
    public Task PushLoading(PanelType panelType) => Push(LoadingStack, LoadingProvider, panelType);
    public Task PushLoading(IPanelViewController controller) => Push(LoadingStack, controller);
    public Task PopLoading(int count = -1) => Pop(LoadingStack, count);
    public Task PopLoading(IPanelViewController controller) => Pop(LoadingStack, controller);

    public Task PushToast(PanelTypeAssetReference panelType) => Push(ToastStack, ToastProvider, panelType);
    public Task PushToast(PanelType panelType) => Push(ToastStack, ToastProvider, panelType);
    public Task PushToast(IPanelViewController controller) => Push(ToastStack, controller);
    public Task PopToast(int count = -1) => Pop(ToastStack, count);

    public Task PushCritical(PanelTypeAssetReference panelType) => Push(CriticalStack, CriticalProvider, panelType);
    public Task PushCritical(PanelType panelType) => Push(CriticalStack, CriticalProvider, panelType);
    public Task PushCritical(IPanelViewController controller) => Push(CriticalStack, controller);
    public Task PopCritical(int count = -1) => Pop(CriticalStack, count);
    public Task PopCritical(IPanelViewController controller) => Pop(CriticalStack, controller);
    public async Task PopCritical(PanelViewBase view) => await (await CriticalStack.LoadCached()).PopSpecificAsync(view);

    private static async Task Push(
        PanelStackSystemAssetReferenece stackAsset, PanelViewControllerProviderAssetReferenece providerAsset, PanelTypeAssetReference panelType) =>
        await Push(stackAsset, providerAsset, await panelType.LoadCached());

    private static async Task Push(
        PanelStackSystemAssetReferenece stackAsset, PanelViewControllerProviderAssetReferenece providerAsset, PanelType panelType)
    {
        // The provider comes first and within the session, so a logout while it loads ends the
        // call before the stack is touched.
        var provider = await providerAsset.LoadCached().InThisSession();
        var stack = await stackAsset.LoadCached();
        await stack.PushAsync(provider.Get(panelType)).InThisSession();
    }

    /// <summary>
    /// Needs no provider, since the caller already holds the controller. The methods that run a
    /// set-up action push through here, so the controller they configured is the one shown, without
    /// a second lookup.
    /// </summary>
    private static async Task Push(PanelStackSystemAssetReferenece stackAsset, IPanelViewController controller) =>
        await (await stackAsset.LoadCached()).PushAsync(controller).InThisSession();

    private static async Task ClearThenPush(
        PanelStackSystemAssetReferenece stackAsset, PanelViewControllerProviderAssetReferenece providerAsset, PanelType panelType)
    {
        var provider = await providerAsset.LoadCached().InThisSession();
        var stack = await stackAsset.LoadCached();
        // The argument is evaluated before the call, so if the lookup throws, the stack keeps its
        // old panels.
        await stack.ClearAndPushAsync(provider.Get(panelType)).InThisSession();
    }

    private static async Task Pop(PanelStackSystemAssetReferenece stackAsset, int count)
    {
        var stack = await stackAsset.LoadCached();
        // Any count below 1 means a single pop, not just the default of -1. For example,
        // PopMain(0) calls PopAsync() and PopMain(3) calls PopAsync(3).
        await (count > 0 ? stack.PopAsync(count) : stack.PopAsync());
    }

    private static async Task Pop(PanelStackSystemAssetReferenece stackAsset, IPanelViewController controller) =>
        await (await stackAsset.LoadCached()).PopSpecificAsync(controller);
}
