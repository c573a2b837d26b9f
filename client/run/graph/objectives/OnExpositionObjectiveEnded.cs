namespace Trailvex.Client;

public class OnExpositionObjectiveEnded() : ObjectiveNode<ExpositionObjectiveDetail>(ObjectiveMoment.Over)
{
    protected override ref DistinctSubscriberActionEvent<ExpositionObjectiveDetail> Updates => ref DownstreamController.Instance.ExpositionObjectiveUpdate;
}
