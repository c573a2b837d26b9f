/*
 * LoadAsync awaits the panel type and then the provider, and asks the provider for the T
 * registered under that type.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A view that calls its own controller directly.</summary>
public class PanelViewSelfController<T> : PanelView where T : class, IPanelViewController
{
    private readonly ILog log;

    internal PanelTypeAssetReference panelType = null!;
    internal PanelViewControllerProviderAssetReferenece provider = null!;

    /// <summary>Null until <see cref="LoadAsync"/> has completed.</summary>
    protected T controller = null!;

    public PanelViewSelfController() => log = LogManager.GetLogger(GetType().Name);

    public override async Task LoadAsync()
    {
        // A controller that is already set is kept. After a failed lookup it is still null, so
        // another call searches again.
        if (controller != null)
            return;
        var type = await panelType.LoadCached();
        var found = (await provider.LoadCached()).Get<T>(type);
        if (found == null)
            log.Error("Failed to find a PVC for this view!");
        controller = found!;
    }
}
