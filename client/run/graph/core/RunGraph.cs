namespace Trailvex.Client.Run;

/// <summary>Turns what happens in a run into sound and into values of the run's variables.</summary>
public class RunGraph : EndableGraph
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RunGraph));

    public bool IsInitialized { get; private set; }

    /// <summary>The nodes that wake the graph, in its order.</summary>
    public List<StarterNode> StartingNodes { get; private set; } = [];

    public List<JobNode> JobNodes { get; private set; } = [];

    /// <summary>Clears the variables that its nodes stand for and starts all nodes. Fails as a whole.</summary>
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
    }

    /// <summary>Tells the labels of the sound markers that have passed since the last frame.</summary>
    public void HandleWwiseEventsOnJobs(HashSet<string> eventsToProcess)
    {
        foreach (var label in eventsToProcess)
            foreach (var node in StartingNodes)
                node.HandleWWiseEvent(label);
    }

    /// <summary>The graph's step in a frame.</summary>
    public void ProcessStarterJobs()
    {
        foreach (var node in StartingNodes)
            node.Process();
    }

    public override void Dispose()
    {
        if (!IsInitialized)
            return;
        IsInitialized = false;
        DisposeNodes();
    }

    protected override void OnValidate()
    {
        JobNodes = [.. Nodes.OfType<JobNode>()];
        StartingNodes = [.. Nodes.OfType<StarterNode>()];
    }

    private void DisposeNodes()
    {
        foreach (var node in JobNodes)
            node.Dispose();
    }
}
