namespace Trailvex.Client.Run;

/// <summary>Shows a value to whoever works on the graph; it plays no part in a run.</summary>
public class DisplayValueNode : JobNode
{
    [Input(AnyType = true), NotAuthored] public Anything? Input;

    public object? GetValue() => GetInputPort(nameof(Input))?.GetInputValue();
}
