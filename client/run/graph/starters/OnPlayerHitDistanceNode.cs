namespace Trailvex.Client.Run;

/// <summary>Triggers the graph when a player has run a distance, once for each player.</summary>
public class OnPlayerHitDistanceNode : StarterNode
{
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>In kilometres. The field's value is used even when the port is connected.</summary>
    [Input] public float Distance;

    /// <summary>The nickname of the player who most recently reached the distance.</summary>
    [Output, NotAuthored] public string? Adjective;
    [Output, NotAuthored] public string? Noun;

    private readonly HashSet<string> notifiedPlayers = [];
    private ActiveRun? activeRun;

    public override IEnumerable<Action> TestActions => [EditorExecute];

    public override void Initialize()
    {
        base.Initialize();
        activeRun = ActiveRunController.Instance.CurrentRun;
        notifiedPlayers.Clear();
    }

    public override void Process()
    {
        base.Process();
        if (activeRun is not { Players.Count: > 0 } run || !IsEnabled)
            return;

        var before = notifiedPlayers.Count;
        foreach (var player in run.Players.Values)
        {
            if (player.RunDistance < Distance || !notifiedPlayers.Add(player.TitleId!))
                continue;
            Adjective = player.Nickname?.Adjective;
            Noun = player.Nickname?.Noun;
        }
        if (notifiedPlayers.Count > before)
            SendSignal(nameof(Output));
    }

    public void EditorExecute() => SendSignal(nameof(Output));

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Output) => Output,
        nameof(Adjective) => Adjective,
        nameof(Noun) => Noun,
        _ => throw new NotSupportedException("Field not setup"),
    };
}
