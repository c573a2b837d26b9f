namespace Trailvex.Client;

public abstract class CollectionObjectiveNode(ObjectiveMoment moment) : ObjectiveNode<CollectionObjectiveDetail>(moment)
{
    protected override ref DistinctSubscriberActionEvent<CollectionObjectiveDetail> Updates => ref DownstreamController.Instance.CollectionObjectiveUpdate;
}
