namespace Trailvex.Client.Run;

/// <summary>Marks a place in a graph that somebody wants to look at; it only writes a line.</summary>
public class PauseEditor : LogicNode
{
    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        Log.Info("Paused on node");
        SendSignal(nameof(Output));
    }
}
