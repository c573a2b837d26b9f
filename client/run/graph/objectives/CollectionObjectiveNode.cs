/*
 * Connects nodes for collection objectives to the controller's event; a derived class picks the
 * moment and adds ports.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public abstract class CollectionObjectiveNode(ObjectiveMoment moment) : ObjectiveNode<CollectionObjectiveDetail>(moment)
{
    protected override ref DistinctSubscriberActionEvent<CollectionObjectiveDetail> Updates => ref DownstreamController.Instance.CollectionObjectiveUpdate;
}
