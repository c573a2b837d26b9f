/*
 * Attaches a pusher or popper to an object and points it at its stack by asset id.
 */
namespace Trailvex.Client.UI;

/// <summary>Shortcuts for adding a configured <see cref="PanelPusher"/> or <see cref="PanelPopper"/> to an object.</summary>
public static class PanelComponentExtensions
{
    public static PanelPusher AddPusher(this SceneObject o, StackName stack, string panelType)
    {
        var pusher = o.AddComponent<PanelPusher>();
        pusher.referenceMode = AssetReferenceMode.Address;
        pusher.stackReference = new(stack.StackId);
        pusher.providerReference = new(stack.ProviderId);
        pusher.panelTypeReference = new(panelType);
        return pusher;
    }

    /// <summary>
    /// The popper's popEvent stays Manual, so it pops only on request. In Address mode it loads the
    /// stack when needed and doesn't await the transition.
    /// </summary>
    public static PanelPopper AddPopper(this SceneObject o, StackName stack)
    {
        var popper = o.AddComponent<PanelPopper>();
        popper.referenceMode = AssetReferenceMode.Address;
        popper.stackReference = new(stack.StackId);
        return popper;
    }
}
