namespace Trailvex.Client.Run;

/// <summary>Turns what happens in a run into sound and into values of the run's variables.</summary>
public class RunGraph : EndableGraph
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RunGraph));

    public bool IsInitialized { get; private set; }

    /// <summary>The nodes that trigger the graph, in its order; null for a graph that was not loaded from content.</summary>
    public List<StarterNode>? StartingNodes { get; private set; }

    public List<JobNode> JobNodes { get; private set; } = [];

    /// <summary>Resets the variables that the graph's nodes use, and initialises all nodes. One failing node fails the call.</summary>
    public void Initialize()
    {
        foreach (var node in Nodes)
            if (node is VariableNode or ModifyVariable)
                ((IUsesVariable)node).Target!.SetToDefault();
        try
        {
            foreach (var node in Nodes)
            {
                if (node is JobNode job)
                    job.Initialize();
                else
                    log.Error($"There is a node in this graph that doesn't inherit JobNode! All nodes should inherit this! Node type {node.GetType().Name}");
            }
        }
        catch
        {
            DisposeNodes();
            throw;
        }
        IsInitialized = true;
        AddConsoleActions();
    }

    /// <summary>Passes the nodes the labels of the sound markers reached since the last frame.</summary>
    public void HandleWwiseEventsOnJobs(HashSet<string> eventsToProcess)
    {
        foreach (var label in eventsToProcess)
            foreach (var node in StartingNodes ?? [])
                node.HandleWWiseEvent(label);
    }

    /// <summary>Processes the starter nodes. Called once a frame.</summary>
    public void ProcessStarterJobs()
    {
        if (StartingNodes == null)
        {
            log.Error($"StartingNodes enumerable is null! \n Check {Name} Graphs for null Nodes");
            return;
        }

        foreach (var node in StartingNodes)
            node.Process();
    }

    public override void Dispose()
    {
        if (!IsInitialized)
            return;
        IsInitialized = false;
        Device.Console.RemoveActions(this);
        DisposeNodes();
    }

    public bool EnsureStarterNodeCount(List<StarterNode>? values, out string? errorMessage) =>
        EnsureNodeCount(values, Nodes.OfType<StarterNode>(), out errorMessage);

    public bool EnsureJobNodeCount(List<JobNode>? values, out string? errorMessage) => EnsureNodeCount(values, Nodes.OfType<JobNode>(), out errorMessage);

    /// <summary>Whether a list has as many entries as the graph has such nodes.</summary>
    public static bool EnsureNodeCount<T>(List<T>? values, IEnumerable<T> expected, out string? errorMessage)
    {
        errorMessage = (values?.Count ?? 0) == expected.Count() ? null : "Collection doesn't have the same node count as the graph!";
        return errorMessage == null;
    }

    protected override void OnValidate()
    {
        JobNodes = [.. Nodes.OfType<JobNode>()];
        StartingNodes = [.. Nodes.OfType<StarterNode>()];
    }

    private void AddConsoleActions()
    {
        Device.Console.RemoveActions(this);
        foreach (var (index, node) in (StartingNodes ?? []).Index())
            foreach (var action in node.TestActions)
                Device.Console.AddAction(this, $"{Name} {index + 1}: {node.GetType().Name}.{action.Method.Name}", action);
    }

    private void DisposeNodes()
    {
        foreach (var node in JobNodes)
            node.Dispose();
    }
}
