/*
 * Listens for collected items between Initialize and Dispose, and signals Output for each message
 * without filtering by player. The message is kept in lastUpdate, from which ValueOf answers the
 * ports, so a graph tells the players apart by reading the Is... ports.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>Triggers the graph whenever a player collects an item.</summary>
public class OnCollectionItemEarned : StarterNode
{
    [Output, NotAuthored] public EmptyIO? Output;
    [Output, NotAuthored] public bool IsLocalPlayer;
    [Output, NotAuthored] public bool IsRemotePlayer1;
    [Output, NotAuthored] public bool IsRemotePlayer2;

    /// <summary>In kilometres.</summary>
    [Output, NotAuthored] public float PlayerRunDistance;

    /// <summary>
    /// Null until the first message, so the ports of this class may be read only after a trigger.
    /// </summary>
    private CollectionItemEarnedDetail? lastUpdate;

    public override void Initialize()
    {
        base.Initialize();
        DownstreamController.Instance.CollectionItemEarnedUpdate += OnUpdate;
    }

    public override void Dispose()
    {
        base.Dispose();
        DownstreamController.Instance.CollectionItemEarnedUpdate -= OnUpdate;
    }

    /// <summary>
    /// Remote places count from zero: IsRemotePlayer1 asks for place 0.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(IsLocalPlayer) => lastUpdate!.TitleId == PlayerController.Instance.Id,
        nameof(IsRemotePlayer1) => ActiveRunController.Instance.IsRemotePlayer(0, lastUpdate!.TitleId),
        nameof(IsRemotePlayer2) => ActiveRunController.Instance.IsRemotePlayer(1, lastUpdate!.TitleId),
        nameof(PlayerRunDistance) => lastUpdate!.RunDistance,
        _ => base.ValueOf(port),
    };

    private void OnUpdate(CollectionItemEarnedDetail detail)
    {
        // Stored before the signal, so that nodes reading ports in response see this item.
        lastUpdate = detail;
        SendSignal(nameof(Output));
    }
}
