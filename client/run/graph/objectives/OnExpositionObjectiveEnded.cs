/*
 * Triggers when an exposition objective is completed or failed, and adds no ports to those of
 * ObjectiveNode.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class OnExpositionObjectiveEnded() : ObjectiveNode<ExpositionObjectiveDetail>(ObjectiveMoment.Over)
{
    protected override ref DistinctSubscriberActionEvent<ExpositionObjectiveDetail> Updates => ref DownstreamController.Instance.ExpositionObjectiveUpdate;
}
