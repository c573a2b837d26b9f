/*
 * Passes the logged-in player's context to the inherited condition test on a timer, besides any
 * updates from a context root.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.Utility;

/// <summary>Evaluates its condition for the logged-in player, at regular intervals.</summary>
public class VantleEternalPlayerActiveConditionBehaviour : VantleActiveConditionBehaviour<IEternalPlayerContext>
{
    public float SecondsPerRefresh = 1;

    private float secondsSinceLastRefresh;

    protected override void OnEnable()
    {
        base.OnEnable();
        // Starts with a full period, so the first Update that finds a player evaluates at once.
        secondsSinceLastRefresh = SecondsPerRefresh;
    }

    protected override void Update()
    {
        if (ThisClientEternalPlayerContext.InstanceExists && RefreshTimer.Passes(ref secondsSinceLastRefresh, SecondsPerRefresh))
            OnContextUpdate(ThisClientEternalPlayerContext.Instance);
    }
}
