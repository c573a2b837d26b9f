namespace Trailvex.Engine;

/// <summary>A step of a <see cref="NodeGraph"/>.</summary>
public abstract class Node
{
    [field: Authored]
    public string Name { get; private set; } = "";

    public NodeGraph Graph { get; internal set; } = null!;

    /// <summary>The ports of the fields first, then the dynamic ones in order of adding.</summary>
    public IReadOnlyList<NodePort> Ports => throw new NotImplementedException();

    public NodePort? GetPort(string name) => throw new NotImplementedException();
    public NodePort? GetInputPort(string name) => throw new NotImplementedException();
    public NodePort? GetOutputPort(string name) => throw new NotImplementedException();
    public NodePort AddDynamicPort(string name, Type type, PortDirection direction) => throw new NotImplementedException();

    /// <summary>Called after loading, before the connections are made.</summary>
    protected virtual void Init() { }

    /// <summary>The value of one of the node's output ports.</summary>
    public virtual object? GetValue(NodePort port) => null;

    public virtual void OnCreateConnection(NodePort from, NodePort to) { }
    public virtual void OnRemoveConnection(NodePort port) { }
}
