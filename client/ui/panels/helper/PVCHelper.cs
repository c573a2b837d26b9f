using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>
/// The entry point for showing and hiding panels: five stacks, each with the provider of its controllers. A push or a modal ends as cancelled when the
/// player logs out or the game restarts meanwhile.
/// </summary>
public partial class PVCHelper : GameController<PVCHelper>, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PVCHelper));

    // Screens and the popups over them.
    public PanelStackSystemAssetReferenece MainStack = null!;
    public PanelViewControllerProviderAssetReferenece MainProvider = null!;

    public PanelStackSystemAssetReferenece TutorialStack = null!;
    public PanelViewControllerProviderAssetReferenece TutorialProvider = null!;

    public PanelStackSystemAssetReferenece LoadingStack = null!;
    public PanelViewControllerProviderAssetReferenece LoadingProvider = null!;

    public PanelStackSystemAssetReferenece ToastStack = null!;
    public PanelViewControllerProviderAssetReferenece ToastProvider = null!;

    // The topmost stack, drawn over all the others.
    public PanelStackSystemAssetReferenece CriticalStack = null!;
    public PanelViewControllerProviderAssetReferenece CriticalProvider = null!;

    public PanelTypeAssetReference GenericThreeButtonPopupPanelType = null!;

    /// <summary>Takes every panel off the screen and releases all controllers.</summary>
    public Task ClearAllStacksAndProvidersAsync() => FrameTask.WhenAll(
        ClearPanelStackAndProvider(CriticalStack, CriticalProvider),
        ClearPanelStackAndProvider(ToastStack, ToastProvider),
        ClearPanelStackAndProvider(LoadingStack, LoadingProvider),
        ClearPanelStackAndProvider(TutorialStack, TutorialProvider),
        ClearPanelStackAndProvider(MainStack, MainProvider)).AsTask();

    /// <summary>Releases the references to the stacks and providers without clearing them.</summary>
    public async FrameTask Dispose()
    {
        await MainStack.ReleaseCached();
        await MainProvider.ReleaseCached();
        await TutorialStack.ReleaseCached();
        await TutorialProvider.ReleaseCached();
        await LoadingStack.ReleaseCached();
        await LoadingProvider.ReleaseCached();
        await ToastStack.ReleaseCached();
        await ToastProvider.ReleaseCached();
        await CriticalStack.ReleaseCached();
        await CriticalProvider.ReleaseCached();
    }

    private static async FrameTask ClearPanelStackAndProvider(
        PanelStackSystemAssetReferenece stackSystemRef, PanelViewControllerProviderAssetReferenece controllerProviderRef)
    {
        var (stack, provider) = await FrameTask.WhenAll(stackSystemRef.LoadCached(), controllerProviderRef.LoadCached());
        await stack.ClearAsync();
        provider.Clear();
    }
}
