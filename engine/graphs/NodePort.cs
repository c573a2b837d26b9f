namespace Trailvex.Engine;

/// <summary>A named end of connections on a node.</summary>
public sealed class NodePort
{
    private readonly List<NodePort> connections = [];

    internal NodePort(Node node, string name, Type type, PortDirection direction, bool isDynamic)
    {
        Node = node;
        Name = name;
        ValueType = type;
        Direction = direction;
        IsDynamic = isDynamic;
    }

    public string Name { get; }
    public Node Node { get; }
    public PortDirection Direction { get; }
    public Type ValueType { get; }

    /// <summary>Made while running or by a connection, not by a field.</summary>
    public bool IsDynamic { get; }

    public bool IsConnected => connections.Count > 0;
    public int ConnectionCount => connections.Count;
    public NodePort GetConnection(int index) => connections[index];

    /// <summary>What the first connected output gives; none when nothing is connected.</summary>
    public object? GetInputValue() => throw new NotImplementedException();

    /// <summary>The same; the type's default when the value is of another type (an int is no float).</summary>
    public T? GetInputValue<T>() => GetInputValue() is T value ? value : default;
}
