namespace Trailvex.Client;

/// <summary>Gives objects the components that push and pop panels, on a stack that is named by its layer: "Main".</summary>
public static class PanelComponentExtensions
{
    public static PanelPusher AddPusher(this SceneObject o, string stack, string panelType)
    {
        var pusher = o.AddComponent<PanelPusher>();
        pusher.referenceMode = AssetReferenceMode.Address;
        pusher.stackReference = new($"panels/{stack}Stack");
        pusher.providerReference = new($"panels/{stack}Provider");
        pusher.panelTypeReference = new($"panels/{panelType}");
        return pusher;
    }

    public static PanelPopper AddPopper(this SceneObject o, string stack)
    {
        var popper = o.AddComponent<PanelPopper>();
        popper.referenceMode = AssetReferenceMode.Address;
        popper.stackReference = new($"panels/{stack}Stack");
        return popper;
    }
}
