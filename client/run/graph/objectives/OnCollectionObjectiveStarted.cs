/*
 * Triggers while a collection objective is announced, before it is in progress, and outputs its
 * sounds and limits.
 */
namespace Trailvex.Client.Run;

public class OnCollectionObjectiveStarted() : CollectionObjectiveNode(ObjectiveMoment.Announced)
{
    [Output, NotAuthored] public SoundEvent? Event;
    /// <summary>
    /// The sound state stored in the objective, not the message's own progress state.
    /// </summary>
    [Output, NotAuthored] public SoundState? State;

    /// <summary>In seconds.</summary>
    [Output, NotAuthored] public float CollectionStartsAt;

    /// <summary>For each player.</summary>
    [Output, NotAuthored] public int MaxCollectionItems;

    /// <summary>
    /// These four ports need a message whose CollectionObjective is set.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Event) => lastUpdate!.CollectionObjective!.Event,
        nameof(State) => lastUpdate!.CollectionObjective!.State,
        nameof(CollectionStartsAt) => lastUpdate!.CollectionObjective!.CollectionStartsAt,
        nameof(MaxCollectionItems) => lastUpdate!.CollectionObjective!.MaxCollectionItemsPerPlayer,
        _ => base.ValueOf(port),
    };
}
