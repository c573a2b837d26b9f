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

public abstract class OutroObjectiveNode(ObjectiveMoment moment) : ObjectiveNode<OutroObjectiveDetail>(moment)
{
    private const int SparksForAnEnemy = 100;

    [Output, NotAuthored] public int EnemiesDefeated;
    [Output, NotAuthored] public int SparksEarned;

    protected override ref DistinctSubscriberActionEvent<OutroObjectiveDetail> Updates => ref DownstreamController.Instance.OutroObjectiveUpdate;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(EnemiesDefeated) => lastUpdate!.CompletedEnemyObjectives,
        nameof(SparksEarned) => lastUpdate!.CompletedEnemyObjectives * SparksForAnEnemy,
        _ => base.ValueOf(port),
    };
}
