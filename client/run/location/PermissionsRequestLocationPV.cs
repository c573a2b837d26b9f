using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
