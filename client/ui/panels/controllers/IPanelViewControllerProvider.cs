namespace Trailvex.Client.UI;

/// <summary>Finds the controller that is registered for a panel type.</summary>
public interface IPanelViewControllerProvider
{
    T? Get<T>(PanelType? type) where T : class, IPanelViewController;
    IPanelViewController? Get(PanelType type);
}
