/*
 * Takes the figures of an ended map from its detail, passes them to the view and returns the
 * player's answer. Setup has to run before the wait, because the wait fills the view from these
 * properties.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>The summary of a map that has ended, because its stronghold fell or its time ran out.</summary>
public class MapSummaryPVC : KelvadiPVCModalBehaviour<MapSummaryPV, MapSummaryPVC.EMapSummaryModalResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MapSummaryPVC));

    public DistanceValue DistanceTraveled { get; private set; }
    public int BarricadesDestroyed { get; private set; }

    /// <summary>The stronghold's; null unless it was destroyed.</summary>
    public List<RunReward>? Rewards { get; private set; }

    public bool StrongholdDestroyed { get; private set; }

    /// <summary>
    /// Needs detail.Player to be set, as the distance and the barricades are read from it.
    /// </summary>
    public void Setup(SingleplayerPathroverMapDetail detail, bool wasStrongholdDestroyed)
    {
        (DistanceTraveled, BarricadesDestroyed, StrongholdDestroyed) = (detail.Player!.TotalDistance, detail.Player.BarricadesCleared, wasStrongholdDestroyed);
        // Picks the first stronghold among the nodes by its type. A map without one also gives
        // null, which the view treats like an empty list.
        Rewards = wasStrongholdDestroyed ? detail.NodeMap.Values.OfType<MapStrongholdObstaclePlatformNodeDetail>().FirstOrDefault()?.Rewards : null;
    }

    public override async FrameTask<EMapSummaryModalResult> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        // Must precede the wait: it resets LastResult, and a later call would overwrite the
        // answer.
        view.Setup(DistanceTraveled, BarricadesDestroyed, Rewards, StrongholdDestroyed);
        return await WaitForView(log) ? view.LastResult : EMapSummaryModalResult.Cancelled;
    }

    public enum EMapSummaryModalResult
    {
        None = 0,
        Continue = 1,
        Cancelled = 2,
    }
}
