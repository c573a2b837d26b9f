using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class OnCollectionObjectiveStarted() : CollectionObjectiveNode(ObjectiveMoment.Announced)
{
    [Output, NotAuthored] public SoundEvent? Event;
    [Output, NotAuthored] public SoundState? State;

    /// <summary>In seconds.</summary>
    [Output, NotAuthored] public float CollectionStartsAt;

    /// <summary>For each player.</summary>
    [Output, NotAuthored] public int MaxCollectionItems;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Event) => lastUpdate!.CollectionObjective!.Event,
        nameof(State) => lastUpdate!.CollectionObjective!.State,
        nameof(CollectionStartsAt) => lastUpdate!.CollectionObjective!.CollectionStartsAt,
        nameof(MaxCollectionItems) => lastUpdate!.CollectionObjective!.MaxCollectionItemsPerPlayer,
        _ => base.ValueOf(port),
    };
}
