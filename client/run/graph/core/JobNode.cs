namespace Trailvex.Client.Run;

/// <summary>A node of a <see cref="RunGraph"/>. It provides values to other nodes and sends signals.</summary>
public abstract class JobNode : Node
{
    private static readonly NestingLimit signals = new("signals");
    private static readonly NestingLimit reads = new("values");

    private ILog? log;

    protected ILog Log => log ??= LogManager.GetLogger(GetType().Name);

    /// <summary>The value of one of the node's ports.</summary>
    public sealed override object? GetValue(NodePort port)
    {
        if (!reads.TryEnter(this))
            return null;
        try
        {
            return ValueOf(port);
        }
        finally
        {
            reads.Leave();
        }
    }

    /// <summary>Prepares the node for a run; nodes subscribe to events here.</summary>
    public virtual void Initialize() { }

    /// <summary>Releases what <see cref="Initialize"/> has acquired.</summary>
    public virtual void Dispose() { }

    /// <summary>Triggers the nodes connected to an output, depth first.</summary>
    public void SendSignal(string output)
    {
        if (!signals.TryEnter(this))
            return;
        try
        {
            var port = GetOutputPort(output)!;
            for (var i = 0; i < port.ConnectionCount; i++)
                (port.GetConnection(i).Node as LogicNode)?.OnInputChanged();
        }
        finally
        {
            signals.Leave();
        }
    }

    protected virtual object? ValueOf(NodePort port)
    {
        Log.Error($"Port {port.Name} is not configured!");
        return null;
    }

    /// <summary>What arrives at an input, or the node's own setting when nothing is connected to it.</summary>
    protected T? InputOr<T>(string input, T? setting) => GetInputPort(input) is { IsConnected: true } port ? port.GetInputValue<T>() : setting;

    /// <summary><see cref="InputOr"/> for an input of any numeric type.</summary>
    protected float NumberOr(string input, float setting) => GetInputPort(input) is { IsConnected: true } port ? port.GetInputFloat() : setting;
}
