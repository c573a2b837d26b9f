/*
 * Keeps `complete` false from each appearance of the panel until `Close` runs, so that other code
 * can tell when the player is through with it.
 */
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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The last words before a player's first run.</summary>
public class PreRunTutorialPanelPVC : KelvadiPVCBehaviour<PreRunTutorialPanelPV>
{
    /// <summary>The player has closed the panel.</summary>
    public bool complete;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
    }

    public void Close()
    {
        // Set before the pop, so that whatever the pop sets off already finds the flag true.
        complete = true;
        View!.ClosePanelPopper.Pop();
    }
}
