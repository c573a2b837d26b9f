namespace Trailvex.Client.Run;

/// <summary>
/// Triggers the graph when it has been enabled for a time: in every frame from then on, unless it starts over or switches
/// itself off.
/// </summary>
public class OnTimerNode : StarterNode
{
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>In seconds.</summary>
    [Input] public float Time;

    /// <summary>Switches itself off once the time is up.</summary>
    public bool Disable;

    /// <summary>Starts over once the time is up.</summary>
    public bool Restart;

    /// <summary>Clears the effect of <see cref="Disable"/> when the node is enabled again.</summary>
    public bool ReEnable;

    /// <summary>With <see cref="ReEnable"/>, also resets the timer when the node is enabled again.</summary>
    public bool ResetTimer;

    private Timer? timer;
    private bool timerDisabled;

    public string ElapsedText => timer is null ? "Null Timer" : $"{(int)timer.Time / 60:00}:{(int)timer.Time % 60:00}";

    public override IEnumerable<Action> TestActions => [EditorExecute, LogElapsedTime];

    public override void Initialize()
    {
        base.Initialize();
        timer = new(true);
        timerDisabled = false;
    }

    public override void Process()
    {
        base.Process();
        if (!IsEnabled || timerDisabled)
            return;

        var threshold = InputOr(nameof(Time), Time);
        if (timer!.Tick().Time < threshold)
            return;
        timerDisabled = Disable;
        if (Restart)
            timer.Reset();
        SendSignal(nameof(Output));
    }

    public void EditorExecute() => SendSignal(nameof(Output));

    public void LogElapsedTime() => Log.Info(ElapsedText);

    protected override void EnabledStateChanged(bool oldValue, bool newValue)
    {
        if (!ReEnable || oldValue || !newValue)
            return;
        timerDisabled = false;
        if (ResetTimer)
            timer?.Reset();
    }

    protected override object? ValueOf(NodePort port) => Output;
}
