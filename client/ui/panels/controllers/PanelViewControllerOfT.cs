namespace Trailvex.Client.UI;

/// <summary>A plain controller, whose finaliser destroys its view.</summary>
public class PanelViewController<T>(PanelType? panelType) : PanelViewControllerBase<T>(panelType) where T : PanelViewBase
{
    ~PanelViewController() =>
        PanelViewController.MainSyncContext?.Post(PanelViewController.CleanupDestroyedPanel, ((IPanelViewController)this).View);
}
