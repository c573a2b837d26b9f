/*
 * Passes the logged-in player's context to the inherited label update on a timer, besides any
 * updates from a context root.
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
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Looks at the player who is logged in, at regular intervals.</summary>
public class VantleEternalPlayerRichTextBehaviour : VantleRichTextBehaviour<IEternalPlayerContext>
{
    public float SecondsPerRefresh = 1;

    private float secondsSinceLastRefresh;

    protected override void OnEnable()
    {
        base.OnEnable();
        // Starts with a full period: at 1 second and a frame of 0.02, the first count reaches
        // 1.02, passes and leaves 0.02.
        secondsSinceLastRefresh = SecondsPerRefresh;
    }

    protected override void Update()
    {
        // The instance check comes first, so no time is counted while there is no player.
        if (ThisClientEternalPlayerContext.InstanceExists && RefreshTimer.Passes(ref secondsSinceLastRefresh, SecondsPerRefresh))
            OnContextUpdate(ThisClientEternalPlayerContext.Instance);
    }
}
