using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Base of the screens that are shown during a run.</summary>
public abstract class ActiveRunPV : PanelView
{
    /// <summary>Knows the screen's controller.</summary>
    internal PanelViewControllerProvider mainProvider = null!;

    internal Label? Time;
    internal Label? CurrentSpeed;
    internal Label? Distance;

    /// <summary>Never shown while the screen is up.</summary>
    internal CanvasGroup? StepsModeBanner;

    public abstract void OnPauseRun();
}
