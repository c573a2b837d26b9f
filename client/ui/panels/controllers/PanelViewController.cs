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

/// <summary>What a panel type gets that has no controller of its own.</summary>
public class PanelViewController(PanelType? panelType) : PanelViewController<PanelViewBase>(panelType)
{
    /// <summary>Leads from the finaliser's thread to the game's.</summary>
    internal static SynchronizationContext? MainSyncContext { get; private set; }

    [BeforeFirstScene(40)]
    public static void Initialize() => MainSyncContext = SynchronizationContext.Current;

    internal static void CleanupDestroyedPanel(object? state)
    {
        if (Loop.IsPlaying && state is PanelViewBase view && view.Exists())
            SceneObject.Destroy(view.SceneObject);
    }
}
