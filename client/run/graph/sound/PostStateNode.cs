/*
 * Posts the state when the input changes and only then signals Output, so the request precedes
 * whatever the signal starts.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Sets a global sound state.</summary>
public class PostStateNode : LogicNode
{
    [Input] public SoundState? State;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        WWiseHelper.PostState(InputOr(nameof(State), State));
        SendSignal(nameof(Output));
    }

    protected override object? ValueOf(NodePort port) => port.GetInputValue();
}
