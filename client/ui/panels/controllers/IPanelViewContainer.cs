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

/// <summary>Hosts the views of panels and hears how they come and go.</summary>
public interface IPanelViewContainer
{
    RectTransform ParentTransform { get; }

    void ViewDidLoad();

    /// <summary>The panel waits for this before it shows its view.</summary>
    FrameTask ViewWillAppear();

    void ViewDidAppear();
    void ViewWillDisappear();
    void ViewDidDisappear();
}
