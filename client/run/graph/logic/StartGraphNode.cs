namespace Trailvex.Client.Run;

/// <summary>Lets another graph make a step when this one starts.</summary>
public class StartGraphNode : LogicNode
{
    /// <summary>The field's value counts, also when the port is connected.</summary>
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
