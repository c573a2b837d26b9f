/*
 * Triggers on messages that show an exposition objective in progress, not on its announcement.
 * ObjectiveNode keeps no record of earlier triggers, so a further message in that state triggers
 * it again.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class OnExpositionObjectiveStarted() : ObjectiveNode<ExpositionObjectiveDetail>(ObjectiveMoment.Running)
{
    [Output, NotAuthored] public SoundEvent? Start;
    [Output, NotAuthored] public SoundState? State;
    /// <summary>
    /// Zero when the message carries no numeric value.
    /// </summary>
    [Output, NotAuthored] public float MissionPoints;
    /// <summary>
    /// False unless the message carries a BooleanValue that is true.
    /// </summary>
    [Output, NotAuthored] public bool EnemyExploded;

    protected override ref DistinctSubscriberActionEvent<ExpositionObjectiveDetail> Updates => ref DownstreamController.Instance.ExpositionObjectiveUpdate;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Start) => lastUpdate!.ExpositionObjective!.Start,
        nameof(State) => lastUpdate!.ExpositionObjective!.State,
        nameof(MissionPoints) => lastUpdate!.MissionPoints(),
        nameof(EnemyExploded) => lastUpdate!.EnemyExploded(),
        _ => base.ValueOf(port),
    };
}
