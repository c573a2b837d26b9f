/*
 * Connects nodes for enemy objectives to the controller's event and outputs the enemy's name
 * switch; a derived class picks the moment.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public abstract class EnemyObjectiveNode(ObjectiveMoment moment) : ObjectiveNode<EnemyObjectiveDetail>(moment)
{
    /// <summary>The enemy, under two names.</summary>
    [Output, NotAuthored] public new SoundSwitch? Name;
    [Output, NotAuthored] public SoundSwitch? EnemyName;

    protected override ref DistinctSubscriberActionEvent<EnemyObjectiveDetail> Updates => ref DownstreamController.Instance.EnemyObjectiveUpdate;

    /// <summary>
    /// Both ports give the same switch, and other names fall through to ObjectiveNode.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name is nameof(Name) or nameof(EnemyName)
        ? lastUpdate!.EnemyObjective!.NameSwitch
        : base.ValueOf(port);
}
