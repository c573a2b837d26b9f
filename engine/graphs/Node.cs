using System.Reflection;

namespace Trailvex.Engine;

/// <summary>A step of a <see cref="NodeGraph"/>.</summary>
public abstract class Node
{
    private readonly List<NodePort> ports = [];
    private readonly Dictionary<string, (Type Type, bool TakesAnyType)> lists = [];

    protected Node()
    {
        // Base classes first, so that the ports of a family of nodes begin alike.
        for (var type = GetType(); type != typeof(Node); type = type.BaseType!)
        {
            var start = 0;
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                var input = field.GetCustomAttribute<InputAttribute>();
                if (input != null && AuthoredForms.ArgumentsOf(field.FieldType, typeof(IList<>)) is [var entry])
                    lists[field.Name] = (entry, input.AnyType);
                else if (input != null)
                    ports.Insert(start++, new NodePort(this, field.Name, field.FieldType, PortDirection.Input, isDynamic: false, input.AnyType));
                if (field.IsDefined(typeof(OutputAttribute)))
                    ports.Insert(start++, new NodePort(this, field.Name, field.FieldType, PortDirection.Output, isDynamic: false, takesAnyType: false));
            }
        }
    }

    /// <summary>Names the node inside its graph.</summary>
    [field: Authored]
    public string Name { get; private set; } = "";

    public NodeGraph Graph { get; internal set; } = null!;

    /// <summary>The ports of the fields first, then the dynamic ones in order of adding.</summary>
    public IReadOnlyList<NodePort> Ports => ports;

    public NodePort? GetPort(string name) => ports.Find(port => port.Name == name);
    public NodePort? GetInputPort(string name) => ports.Find(port => port.Name == name && port.Direction == PortDirection.Input);
    public NodePort? GetOutputPort(string name) => ports.Find(port => port.Name == name && port.Direction == PortDirection.Output);

    /// <summary>Adds a port that takes many connections and values of any type.</summary>
    public NodePort AddDynamicPort(string name, Type type, PortDirection direction)
    {
        if (GetPort(name) != null)
            throw new ArgumentException($"{GetType().Name} \"{Name}\" has a port \"{name}\" already.", nameof(name));
        var port = new NodePort(this, name, type, direction, isDynamic: true, takesAnyType: true);
        ports.Add(port);
        return port;
    }

    /// <summary>The value of one of the node's output ports.</summary>
    public virtual object? GetValue(NodePort port) => null;

    public virtual void OnCreateConnection(NodePort from, NodePort to) { }
    public virtual void OnRemoveConnection(NodePort port) { }

    /// <summary>Called after loading, before the connections are made.</summary>
    protected virtual void Init() { }

    internal void RunInit() => Init();

    /// <summary>The input port of that name, or null. An entry of a list port is created on its first connection.</summary>
    internal NodePort? FindInput(string name)
    {
        if (GetInputPort(name) is { } port)
            return port;
        var end = name.LastIndexOf(' ');
        if (end < 0 || !int.TryParse(name.AsSpan(end + 1), out _) || !lists.TryGetValue(name[..end], out var entry))
            return null;
        port = new NodePort(this, name, entry.Type, PortDirection.Input, isDynamic: true, entry.TakesAnyType);
        ports.Add(port);
        return port;
    }
}
