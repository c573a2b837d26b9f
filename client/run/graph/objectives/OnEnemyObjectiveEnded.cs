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

public class OnEnemyObjectiveEnded() : EnemyObjectiveNode(ObjectiveMoment.Over)
{
    [Output, NotAuthored] public bool Success;
    [Output, NotAuthored] public bool TimedOut;

    /// <summary>Who touched the enemy last.</summary>
    [Output, NotAuthored] public string? LastBlow;
    [Output, NotAuthored] public float MissionPoints;
    [Output, NotAuthored] public bool EnemyExploded;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Success) => lastUpdate!.IsCompleted,
        nameof(TimedOut) => lastUpdate!.State == ObjectiveState.FailedTimeWindow,
        nameof(LastBlow) => lastUpdate!.LastInteractedCharacter.ToString(),
        nameof(MissionPoints) => lastUpdate!.MissionPoints(),
        nameof(EnemyExploded) => lastUpdate!.EnemyExploded(),
        _ => base.ValueOf(port),
    };
}
