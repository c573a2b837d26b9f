using Trailvex.Client.Datastore;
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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The popup of the day: login rewards, tasks and steps.</summary>
public class DailyLoginPanelPVC : KelvadiPVCBehaviour<PanelView>
{
    public bool finishWithContinue;

    /// <summary>The player has gone on to a reward or a task.</summary>
    public bool finishWithStop;
}
