/*
 * Finds the controller for a panel type by asking the provider of one of the five stacks, and
 * leaves the stack itself alone. Each public method only chooses the provider and passes on to
 * GetPVC. The set-up and modal methods call the same GetPVC before they push.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Looks up a panel's controller without showing it; null when there is none of the requested type.</summary>
public partial class PVCHelper
{
    public Task<T?> GetMainPVC<T>(PanelTypeAssetReference panelType) where T : class, IPanelViewController => GetPVC<T>(MainProvider, panelType);
    public Task<T?> GetMainPVC<T>(PanelType? panelType) where T : class, IPanelViewController => GetPVC<T>(MainProvider, panelType);

    public Task<T?> GetTutorialPVC<T>(PanelTypeAssetReference panelType) where T : class, IPanelViewController => GetPVC<T>(TutorialProvider, panelType);
    public Task<T?> GetTutorialPVC<T>(PanelType? panelType) where T : class, IPanelViewController => GetPVC<T>(TutorialProvider, panelType);

    public Task<T?> GetLoadingPVC<T>(PanelTypeAssetReference panelType) where T : class, IPanelViewController => GetPVC<T>(LoadingProvider, panelType);
    public Task<T?> GetLoadingPVC<T>(PanelType? panelType) where T : class, IPanelViewController => GetPVC<T>(LoadingProvider, panelType);

    public Task<T?> GetToastPVC<T>(PanelTypeAssetReference panelType) where T : class, IPanelViewController => GetPVC<T>(ToastProvider, panelType);
    public Task<T?> GetToastPVC<T>(PanelType? panelType) where T : class, IPanelViewController => GetPVC<T>(ToastProvider, panelType);

    public Task<T?> GetCriticalPVC<T>(PanelTypeAssetReference panelType) where T : class, IPanelViewController => GetPVC<T>(CriticalProvider, panelType);
    public Task<T?> GetCriticalPVC<T>(PanelType? panelType) where T : class, IPanelViewController => GetPVC<T>(CriticalProvider, panelType);

    /// <summary>
    /// Loads the panel type ahead of the provider. The loaded result selects the PanelType
    /// overload, so the method doesn't call itself.
    /// </summary>
    private static async Task<T?> GetPVC<T>(PanelViewControllerProviderAssetReferenece providerAsset, PanelTypeAssetReference panelType)
        where T : class, IPanelViewController => await GetPVC<T>(providerAsset, await panelType.LoadCached());

    /// <summary>
    /// InThisSession covers the loading of the provider, so a logout meanwhile ends the lookup
    /// before Get is reached. A null panelType is not filtered out here but handed to Get.
    /// </summary>
    private static async Task<T?> GetPVC<T>(PanelViewControllerProviderAssetReferenece providerAsset, PanelType? panelType)
        where T : class, IPanelViewController => (await providerAsset.LoadCached().InThisSession()).Get<T>(panelType);
}
