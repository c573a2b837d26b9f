using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

public partial class PermissionsRequestLocationPV : PanelViewSelfController<PermissionsRequestLocationPVC>
{
    /// <summary>What the player has not answered yet.</summary>
    internal SceneObject LocationPrompts = null!;
    internal Label ConfirmMessage = null!;
    internal PanelPopper ClosePanelPopper = null!;

    public void RequesLocation()
    {
        ClientAnalyticsController.Instance.AcceptLocationPermissions();
        controller.RequestLocation();
    }
}
