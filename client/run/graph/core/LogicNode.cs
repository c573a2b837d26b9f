namespace Trailvex.Client.Run;

/// <summary>A node that acts when a signal arrives.</summary>
public abstract class LogicNode : JobNode
{
    [Input, NotAuthored] public EmptyIO? Input;
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>Whether the node sends its signals out of <see cref="Output"/>.</summary>
    public abstract bool UsesStandardOutput { get; }

    public abstract void OnInputChanged();
}
