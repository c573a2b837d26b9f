namespace Trailvex.Client.Run;

/// <summary>Triggers the graph when a sound passes a marker.</summary>
public class OnCallbackNode : StarterNode
{
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>The marker's label.</summary>
    public string Callback = "";

    public Style SetState;

    /// <summary>Toggled when the marker is reached, if <see cref="SetState"/> is set.</summary>
    [Output] public bool State;

    private bool executed;

    public override IEnumerable<Action> TestActions => [EditorExecute];

    public override void Initialize()
    {
        base.Initialize();
        executed = false;
    }

    public override void HandleWWiseEvent(string callback)
    {
        if (callback != Callback || !IsEnabled)
            return;
        executed = true;
        SendSignal(nameof(Output));
    }

    public void EditorExecute() => SendSignal(nameof(Output));

    protected override object? ValueOf(NodePort port) => port.Name != nameof(State) ? Output
        : SetState == Style.Toggle ? executed ^ State
        : throw new NotSupportedException("State not setup");

    public enum Style
    {
        None = 0,
        Toggle = 1,
    }
}
