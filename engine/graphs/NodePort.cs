namespace Trailvex.Engine;

/// <summary>A named input or output of a node.</summary>
public sealed class NodePort
{
    private static readonly HashSet<Type> numbers =
    [
        typeof(byte), typeof(sbyte), typeof(short), typeof(ushort), typeof(int),
        typeof(uint), typeof(long), typeof(ulong), typeof(float), typeof(double), typeof(decimal),
    ];

    private readonly List<NodePort> connections = [];
    private readonly bool takesAnyType;

    internal NodePort(Node node, string name, Type type, PortDirection direction, bool isDynamic, bool takesAnyType)
    {
        Node = node;
        Name = name;
        ValueType = type;
        Direction = direction;
        IsDynamic = isDynamic;
        this.takesAnyType = takesAnyType;
    }

    public string Name { get; }
    public Node Node { get; }
    public PortDirection Direction { get; }
    public Type ValueType { get; }

    /// <summary>Added by the node or by a connection, not by a field.</summary>
    public bool IsDynamic { get; }

    public bool IsConnected => connections.Count > 0;
    public int ConnectionCount => connections.Count;

    /// <summary>The port at the other end, in the order of connecting.</summary>
    public NodePort GetConnection(int index) => connections[index];

    /// <summary>The value of the first connected output; null when nothing is connected.</summary>
    public object? GetInputValue() => connections is [var output, ..] ? output.Node.GetValue(output) : null;

    /// <summary>The value of the first connected output; default when it has another type (an int is not converted to float).</summary>
    public T? GetInputValue<T>() => GetInputValue() is T value ? value : default;

    /// <summary>Joins an output to an input. Throws when their directions or types do not fit.</summary>
    public void Connect(NodePort input)
    {
        if (Direction != PortDirection.Output || input.Direction != PortDirection.Input)
            throw new ArgumentException($"A connection runs from an output to an input, not from {this} to {input}.", nameof(input));
        if (!input.Takes(ValueType))
            throw new ArgumentException($"{this} gives a {ValueType.Name}, but {input} takes a {input.ValueType.Name}.", nameof(input));
        if (connections.Contains(input))
            throw new ArgumentException($"{this} and {input} are connected already.", nameof(input));

        connections.Add(input);
        input.connections.Add(this);
        Node.OnCreateConnection(this, input);
        input.Node.OnCreateConnection(this, input);
    }

    public void Disconnect(NodePort other)
    {
        if (!connections.Remove(other))
            throw new ArgumentException($"{this} and {other} are not connected.", nameof(other));
        other.connections.Remove(this);
        Node.OnRemoveConnection(this);
        other.Node.OnRemoveConnection(other);
    }

    public override string ToString() => $"{Node.Name}.{Name}";

    private bool Takes(Type type) =>
        takesAnyType || ValueType.IsAssignableFrom(type) || type == typeof(object) || (numbers.Contains(type) && numbers.Contains(ValueType));
}
