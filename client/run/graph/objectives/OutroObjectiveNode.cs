/*
 * Connects nodes for outro objectives to the controller's event and outputs totals for the run,
 * both derived from the number of completed enemy objectives.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public abstract class OutroObjectiveNode(ObjectiveMoment moment) : ObjectiveNode<OutroObjectiveDetail>(moment)
{
    private const int SparksForAnEnemy = 100;

    [Output, NotAuthored] public int EnemiesDefeated;
    /// <summary>
    /// A fixed reward for each completed enemy objective: 3 of them give 3 * 100 = 300.
    /// </summary>
    [Output, NotAuthored] public int SparksEarned;

    protected override ref DistinctSubscriberActionEvent<OutroObjectiveDetail> Updates => ref DownstreamController.Instance.OutroObjectiveUpdate;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(EnemiesDefeated) => lastUpdate!.CompletedEnemyObjectives,
        nameof(SparksEarned) => lastUpdate!.CompletedEnemyObjectives * SparksForAnEnemy,
        _ => base.ValueOf(port),
    };
}
