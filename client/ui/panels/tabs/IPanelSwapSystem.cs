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

/// <summary>Knows the current tab.</summary>
public interface IPanelSwapSystem
{
    IPanelViewController? CurrentViewController { get; }

    void AddController(IPanelSwapController controller);
    void RemoveController(IPanelSwapController controller);
    void Show(IPanelViewController? panelViewController);

    /// <summary>Ends when all tab areas show it.</summary>
    Task ShowAsync(IPanelViewController? panelViewController);
}
