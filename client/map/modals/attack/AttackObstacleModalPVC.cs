using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Asks whether the player attacks an obstacle.</summary>
public abstract class AttackObstacleModalPVC<Tpvc, Tpv> : KelvadiPVCModalBehaviour<Tpv, EAttackObstacleModalResult>
    where Tpvc : AttackObstacleModalPVC<Tpvc, Tpv>
    where Tpv : AttackObstacleModalPV<Tpvc, Tpv>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AttackObstacleModalPVC<,>));

    /// <summary>Fills the view once it has appeared. Runs once: a modal that appears again has been answered.</summary>
    protected Action? setupAction;

    public void Setup(MapNodeItem_Platform_Obstacle obstacle, DistanceValue distance, int numPulsesOwned) =>
        setupAction = () => View!.Setup(obstacle, distance, numPulsesOwned);

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        setupAction?.Invoke();
        setupAction = null;
    }

    public override async FrameTask<EAttackObstacleModalResult> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? View!.LastResult : EAttackObstacleModalResult.Cancelled;
}
