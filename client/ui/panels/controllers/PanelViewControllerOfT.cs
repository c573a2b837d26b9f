using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A plain controller. Its view is destroyed soon after nobody uses the controller any more.</summary>
public class PanelViewController<T>(PanelType? panelType) : PanelViewControllerBase<T>(panelType) where T : PanelViewBase
{
    ~PanelViewController() =>
        PanelViewController.MainSyncContext?.Post(PanelViewController.CleanupDestroyedPanel, ((IPanelViewController)this).View);
}
