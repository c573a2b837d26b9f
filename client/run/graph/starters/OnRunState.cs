/*
 * Forwards the run controller's four events to outputs of the same meaning while the node is
 * enabled. Initialize subscribes and Dispose must undo it, or the controller would keep calling
 * this node. The Execute methods send the same signals by hand for testing.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>Triggers the graph when the run starts, pauses, goes on or ends.</summary>
public class OnRunState : StarterNode
{
    [Output, NotAuthored] public EmptyIO? Started;
    [Output, NotAuthored] public EmptyIO? Paused;
    [Output, NotAuthored] public EmptyIO? Resumed;
    [Output, NotAuthored] public EmptyIO? Ended;
    [Output, NotAuthored] public SoundSwitch? Gear;
    [Output, NotAuthored] public string? ReasonForEnd;

    /// <summary>
    /// Kept for ReasonForEnd. It reads GameEnd until an end is handled, also when the run ended
    /// while the node was disabled.
    /// </summary>
    private RunEndReason cachedEndReason;

    public override IEnumerable<Action> TestActions => [ExecuteStarted, ExecutePaused, ExecuteResumed, ExecuteEnded];

    public override void Initialize()
    {
        base.Initialize();
        cachedEndReason = RunEndReason.GameEnd;
        var run = ActiveRunController.Instance;
        run.RunStarted += OnStarted;
        run.RunPaused += OnPaused;
        run.RunResumed += OnResumed;
        run.RunEnded += OnEnded;
    }

    public override void Dispose()
    {
        base.Dispose();
        cachedEndReason = RunEndReason.GameEnd;
        var run = ActiveRunController.Instance;
        run.RunStarted -= OnStarted;
        run.RunPaused -= OnPaused;
        run.RunResumed -= OnResumed;
        run.RunEnded -= OnEnded;
    }

    /// <summary>
    /// This and the other Execute methods skip the IsEnabled check and leave cachedEndReason as it
    /// is.
    /// </summary>
    public void ExecuteStarted() => SendSignal(nameof(Started));

    public void ExecutePaused() => SendSignal(nameof(Paused));

    public void ExecuteResumed() => SendSignal(nameof(Resumed));

    public void ExecuteEnded() => SendSignal(nameof(Ended));

    /// <summary>
    /// Gear is looked up at the time of reading, so it follows a change of equipment.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Gear) => PlayerController.Instance.EquippedGear?.NameSwitch,
        nameof(ReasonForEnd) => cachedEndReason.ToString(),
        _ => base.ValueOf(port),
    };

    private void OnStarted(ActiveRun run) => SendWhenEnabled(nameof(Started));
    private void OnPaused(ActiveRun run) => SendWhenEnabled(nameof(Paused));
    private void OnResumed(ActiveRun run) => SendWhenEnabled(nameof(Resumed));

    private void OnEnded(ActiveRun run)
    {
        if (!IsEnabled)
            return;
        // Stored before the signal, so that nodes reading ReasonForEnd in response get this run's
        // reason. LastRunDetails must already be set when RunEnded is raised.
        cachedEndReason = ActiveRunController.Instance.LastRunDetails!.RunEndReason;
        SendSignal(nameof(Ended));
    }

    private void SendWhenEnabled(string output)
    {
        if (IsEnabled)
            SendSignal(output);
    }
}
