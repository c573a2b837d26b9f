namespace Trailvex.Client.UI;

/// <summary>A plain controller. Its view is destroyed soon after nobody uses the controller any more.</summary>
public class PanelViewController<T>(PanelType? panelType) : PanelViewControllerBase<T>(panelType) where T : PanelViewBase
{
    ~PanelViewController() =>
        PanelViewController.MainSyncContext?.Post(PanelViewController.CleanupDestroyedPanel, ((IPanelViewController)this).View);
}
