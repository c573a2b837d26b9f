/*
 * Triggers when a collection objective is completed or failed; Success tells which of the two.
 */
namespace Trailvex.Client.Run;

public class OnCollectionObjectiveEnded() : CollectionObjectiveNode(ObjectiveMoment.Over)
{
    [Output, NotAuthored] public bool Success;

    protected override object? ValueOf(NodePort port) => port.Name == nameof(Success) ? lastUpdate!.IsCompleted : base.ValueOf(port);
}
