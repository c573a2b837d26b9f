namespace Trailvex.Client;

/// <summary>Gives objects the components that push and pop panels.</summary>
public static class PanelComponentExtensions
{
    /// <summary>Pushes that panel on the main stack.</summary>
    public static PanelPusher AddMainPusher(this SceneObject o, string panelType) =>
        AddPusher(o, panelType, PVCHelper.Instance.MainStack, PVCHelper.Instance.MainProvider);

    /// <summary>Pushes that panel on the stack above all others.</summary>
    public static PanelPusher AddCriticalPusher(this SceneObject o, string panelType) =>
        AddPusher(o, panelType, PVCHelper.Instance.CriticalStack, PVCHelper.Instance.CriticalProvider);

    public static PanelPopper AddPopper(this SceneObject o, PanelStackSystemAssetReferenece stack)
    {
        var popper = o.AddComponent<PanelPopper>();
        popper.referenceMode = AssetReferenceMode.Address;
        popper.stackReference = new(stack.AssetId);
        return popper;
    }

    private static PanelPusher AddPusher(
        SceneObject o, string panelType, PanelStackSystemAssetReferenece stack, PanelViewControllerProviderAssetReferenece provider)
    {
        var pusher = o.AddComponent<PanelPusher>();
        pusher.referenceMode = AssetReferenceMode.Address;
        pusher.stackReference = new(stack.AssetId);
        pusher.providerReference = new(provider.AssetId);
        pusher.panelTypeReference = new(panelType);
        return pusher;
    }
}
