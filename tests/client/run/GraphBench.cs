using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>Builds and runs a graph in an otherwise empty game. Its logger nodes record what ran.</summary>
public sealed class GraphBench : IDisposable
{
    private readonly TestHost host = new();
    private readonly ContentFolder content = new();
    private readonly EngineLogTail log = new();
    private readonly List<string> nodes = [];
    private readonly List<string> wires = [];

    /// <summary>Everything that was logged since the graph started.</summary>
    public List<string> Told => log.Texts;

    public RunGraph Graph { get; private set; } = null!;

    public GraphBench Variable(string name, string type, string settings = "")
    {
        content.Add($"{name}.json", $$"""{ "$type": "{{type}}"{{(settings.Length > 0 ? ", " + settings : "")}} }""");
        return this;
    }

    public GraphBench Node(string name, string type, string settings = "")
    {
        nodes.Add($$"""{ "$type": "{{type}}", "Name": "{{name}}"{{(settings.Length > 0 ? ", " + settings : "")}} }""");
        return this;
    }

    /// <summary>Adds a logger node for each name, which logs that name.</summary>
    public GraphBench Logger(params string[] names)
    {
        foreach (var name in names)
            Node(name, "LoggerNode", $"\"Message\": \"{name}\"");
        return this;
    }

    public GraphBench Wire(params string[] connections)
    {
        wires.AddRange(connections);
        return this;
    }

    public GraphBench Start()
    {
        Write();
        Graph = content.Store.Get<RunGraph>("Graph");
        Graph.Initialize();
        Told.Clear();
        return this;
    }

    /// <summary>The problems that the content check finds in the graph.</summary>
    public IReadOnlyList<string> Check()
    {
        Write();
        return content.Store.CheckAll();
    }

    public T Get<T>(string name) where T : Asset => content.Store.Get<T>(name);

    public void Step(float seconds = 0.5f, int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            host.Step(seconds);
            Graph.ProcessStarterJobs();
        }
    }

    public void Dispose()
    {
        log.Dispose();
        host.Dispose();
        content.Dispose();
    }

    private void Write() => content.Add("Graph.json", $$"""
        { "$type": "RunGraph", "Nodes": [{{string.Join(",\n", nodes)}}], "Connections": [{{string.Join(", ", wires.Select(wire => $"\"{wire}\""))}}] }
        """);
}
