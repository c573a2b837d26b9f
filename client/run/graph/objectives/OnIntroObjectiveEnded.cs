/*
 * Triggers when an intro objective is completed or failed, and adds no ports to those of
 * ObjectiveNode.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class OnIntroObjectiveEnded() : ObjectiveNode<IntroObjectiveDetail>(ObjectiveMoment.Over)
{
    protected override ref DistinctSubscriberActionEvent<IntroObjectiveDetail> Updates => ref DownstreamController.Instance.IntroObjectiveUpdate;
}
