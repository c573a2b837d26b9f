/*
 * Turns the nodes and connection lines of a loaded asset into a joined graph. Complete checks the
 * names, initializes the nodes, connects their ports and then calls OnValidate. Problems in the
 * lists are reported with their index rather than thrown.
 */
namespace Trailvex.Engine;

/// <summary>Nodes joined by ports. The file lists connections as <c>"tick.Output -> post.Input"</c>.</summary>
public abstract class NodeGraph : Asset
{
    [field: Authored]
    public IReadOnlyList<Node> Nodes { get; private set; } = [];

    [field: Authored]
    private IReadOnlyList<string> Connections { get; set; } = [];

    /// <summary>Called after loading and by the content check.</summary>
    protected virtual void OnValidate() { }

    internal override void Complete(Action<string, int, string> report)
    {
        var byName = new Dictionary<string, Node>();
        for (var i = 0; i < Nodes.Count; i++)
        {
            // The dot is barred because Connect ends the node's name at the first one.
            if (Nodes[i] is not { } node)
                report(nameof(Nodes), i, "there is no node here");
            else if (node.Name.Length == 0 || node.Name.Contains('.') || !byName.TryAdd(node.Name, node))
                report(nameof(Nodes), i, $"a node needs a name of its own without a dot, not \"{node.Name}\"");
            else
                node.Graph = this;
        }
        // One bad node stops everything here: no Init, no connections, no OnValidate.
        if (byName.Count < Nodes.Count)
            return;
        // Every Init runs before the first connection, so a connection can name a port that Init
        // adds.
        foreach (var node in Nodes)
            node.RunInit();

        for (var i = 0; i < Connections.Count; i++)
            if (Connect(Connections[i], byName) is { } problem)
                report(nameof(Connections), i, problem);
        OnValidate();
    }

    /// <summary>
    /// Returns null on success, otherwise the problem as text; Complete then goes on with the next
    /// connection.
    /// </summary>
    private static string? Connect(string connection, Dictionary<string, Node> nodes)
    {
        if (connection.Split(" -> ") is not [var from, var to])
            return $"\"{connection}\" is not written as \"node.Port -> node.Port\"";
        if (Find(from, (node, port) => node.GetOutputPort(port)) is not { } output)
            return $"there is no output \"{from}\"";
        // Looked up after the output, because FindInput may add a list port, which an unknown
        // output should not cause.
        if (Find(to, (node, port) => node.FindInput(port)) is not { } input)
            return $"there is no input \"{to}\"";
        try
        {
            output.Connect(input);
            return null;
        }
        catch (ArgumentException misfit)
        {
            return misfit.Message;
        }

        NodePort? Find(string end, Func<Node, string, NodePort?> portOf)
        {
            var dot = end.IndexOf('.');
            // "tick.Output" has its dot at 4, giving node "tick" and port "Output"; "Output" (-1)
            // and ".Output" (0) give null.
            return dot > 0 && nodes.TryGetValue(end[..dot], out var node) ? portOf(node, end[(dot + 1)..]) : null;
        }
    }
}
