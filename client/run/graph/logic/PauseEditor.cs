namespace Trailvex.Client.Run;

/// <summary>A breakpoint marker in a graph; it only writes to the log.</summary>
public class PauseEditor : LogicNode
{
    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        Log.Info("Paused on node");
        SendSignal(nameof(Output));
    }
}
