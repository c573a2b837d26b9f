namespace Trailvex.Client.Run;

/// <summary>A node that is triggered from outside the graph.</summary>
public abstract class StarterNode : JobNode
{
    [Input, Authored] protected bool isEnabled = true;

    private NodePort? isEnabledPort;
    private bool previousIsEnabled;

    /// <summary>A connected input decides, else the node's own setting.</summary>
    public bool IsEnabled => isEnabledPort is { IsConnected: true } ? isEnabledPort.GetInputValue<bool>() : isEnabled;

    /// <summary>What the developers' console offers while the node's graph runs; each is listed under its method's name.</summary>
    public virtual IEnumerable<Action> TestActions => [];

    public override void Initialize()
    {
        isEnabledPort = GetInputPort(nameof(isEnabled));
        previousIsEnabled = IsEnabled;
    }

    /// <summary>Called in every frame of the run.</summary>
    public virtual void Process()
    {
        if (IsEnabled == previousIsEnabled)
            return;
        EnabledStateChanged(previousIsEnabled, IsEnabled);
        previousIsEnabled = IsEnabled;
    }

    /// <summary>Called when a playing sound reaches a marker, with the marker's label.</summary>
    public virtual void HandleWWiseEvent(string callback) { }

    protected virtual void EnabledStateChanged(bool oldValue, bool newValue) { }
}
