using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

public partial class PermissionsRequestLocationPV : PanelViewSelfController<PermissionsRequestLocationPVC>
{
    /// <summary>The prompt and its buttons, hidden once the player has answered.</summary>
    internal SceneObject LocationPrompts = null!;
    internal Label ConfirmMessage = null!;
    internal PanelPopper ClosePanelPopper = null!;

    public void RequesLocation()
    {
        ClientAnalyticsController.Instance.AcceptLocationPermissions();
        controller.RequestLocation();
    }
}
