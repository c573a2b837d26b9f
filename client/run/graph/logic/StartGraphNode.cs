namespace Trailvex.Client.Run;

/// <summary>Processes another graph's starter nodes once, when this graph is initialised.</summary>
public class StartGraphNode : LogicNode
{
    /// <summary>The field's value is used even when the port is connected.</summary>
    [Input] public RunGraph? TargetGraph;
    public bool ProcOnInitialize = true;

    public override bool UsesStandardOutput => true;

    public override void Initialize()
    {
        base.Initialize();
        if (ProcOnInitialize)
            ProcessRunGraph(TargetGraph);
    }

    public override void OnInputChanged() { }

    public void ProcessRunGraph(RunGraph? target) => target?.ProcessStarterJobs();
}
