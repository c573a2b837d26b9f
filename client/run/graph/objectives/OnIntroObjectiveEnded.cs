namespace Trailvex.Client;

public class OnIntroObjectiveEnded() : ObjectiveNode<IntroObjectiveDetail>(ObjectiveMoment.Over)
{
    protected override ref DistinctSubscriberActionEvent<IntroObjectiveDetail> Updates => ref DownstreamController.Instance.IntroObjectiveUpdate;
}
