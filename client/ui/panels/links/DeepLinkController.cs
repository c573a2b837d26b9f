using Trailvex.Client.Host;

namespace Trailvex.Client.UI;

/// <summary>Opens the screens that deep links in push messages point to.</summary>
public static class DeepLinkController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DeepLinkController));

    /// <summary>Resolves a link id and notifies the target panel's controller. Null when the id is unknown.</summary>
    public static async FrameTask<DeepLinkDetail?> ProcessLink(string linkId, PushMessage? message)
    {
        if (GameDataController.Instance.Get<DeepLink>(linkId) is not { } link)
        {
            log.ErrorFormat("No Deep Link with game data ID: {0}", linkId);
            return null;
        }

        var detail = new DeepLinkDetail(link, message);
        await GetAndValidatePanelReferences(link);
        await AlertPVC(detail);
        return detail;
    }

    /// <summary>Pushes the target panel of a link returned by <see cref="ProcessLink"/>, unless it is on top already.</summary>
    public static async FrameTask GoToView(DeepLinkDetail? linkDetail)
    {
        if (FindController(linkDetail) is not { } controller)
            return;
        var stack = Loaded<PanelStackSystem>(linkDetail!.link.stackRef)!;
        if (stack.CurrentTopPanel != controller)
        {
            await stack.PushAsync(controller);
            log.InfoFormat("Deep Link activated, Pushed Panel: {0}", controller.PanelName);
        }

        controller.OnDeepLinkClicked(linkDetail).Forget();
    }

    public static async FrameTask AlertPVC(DeepLinkDetail? linkDetail)
    {
        if (FindController(linkDetail) is { } controller)
            await controller.OnDeepLinkReceived(linkDetail!);
    }

    /// <summary>Loads the panel type, the stack and the provider of a link; they stay loaded.</summary>
    public static async FrameTask GetAndValidatePanelReferences(DeepLink link)
    {
        var (panel, stack, provider) = (link.panelRef, link.stackRef, link.providerRef);
        if (panel is not { HasId: true })
            log.Error("Deep Link's Panel asset reference is null");
        if (stack is not { HasId: true })
            log.Error("Deep Link's Stack asset reference is null");
        if (provider is not { HasId: true })
            log.Error("Deep Link's Provider asset reference is null");
        if (panel is not { HasId: true } || stack is not { HasId: true } || provider is not { HasId: true })
            return;
        await panel.LoadAsync();
        await stack.LoadAsync();
        await provider.LoadAsync();
    }

    private static IPanelViewController? FindController(DeepLinkDetail? detail)
    {
        if (detail?.link is { } link && Loaded<PanelType>(link.panelRef) is { } type && Loaded<PanelStackSystem>(link.stackRef) != null
            && Loaded<PanelViewControllerProvider>(link.providerRef) is { } provider)
            return provider.GetOrCreate(type);
        log.Error($"The deep link {detail?.link.Name} leads nowhere.");
        return null;
    }

    private static T? Loaded<T>(AssetReference<Asset>? reference) where T : Asset =>
        reference is { Handle.IsValid: true } ? (T?)reference.Handle.Result : null;
}
