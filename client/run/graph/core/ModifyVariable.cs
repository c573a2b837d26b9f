/*
 * Writes the variable selected by Purpose when a signal arrives, then passes the signal on. The
 * new value comes from the connected input, or else from the node's own field. RunGraph resets the
 * same variable through Target before it initialises the nodes.
 */
namespace Trailvex.Client.Run;

/// <summary>Writes a variable when a signal arrives.</summary>
public class ModifyVariable : LogicNode, IUsesVariable
{
    public Usage Purpose;
    public BoolReference? Boolean;
    public IntReference? Integer;
    public FloatReference? Float;
    public StringReference? String;

    [Input] public bool BooleanInput;
    [Input] public int IntegerInput;
    [Input] public float FloatInput;
    [Input] public string? StringInput;

    public override bool UsesStandardOutput => true;

    IVariable? IUsesVariable.Target => VariableNode.TargetOf(Purpose, Boolean, Integer, Float, String);

    public override void OnInputChanged()
    {
        // Only the reference that matches Purpose has to be set; the others are not touched.
        switch (Purpose)
        {
            case Usage.Float:
                Float!.Value = NumberOr(nameof(FloatInput), FloatInput);
                break;
            case Usage.Boolean:
                Boolean!.Value = InputOr(nameof(BooleanInput), BooleanInput);
                break;
            case Usage.Integer:
                // Accepts any numeric type from the connection and rounds halves to even: 2.5
                // gives 2, 3.5 gives 4.
                Integer!.Value = GetInputPort(nameof(IntegerInput)) is { IsConnected: true } port ? port.GetInputInt() : IntegerInput;
                break;
            case Usage.String:
                String!.Value = InputOr(nameof(StringInput), StringInput);
                break;
        }
        // Follows the write, so that the nodes triggered here read the new value.
        SendSignal(nameof(Output));
    }

    /// <summary>Whether the fields of that kind of variable are the ones in use.</summary>
    public bool Show(Usage attributePurpose) => attributePurpose == Purpose;

    /// <summary>
    /// Reading one of these ports gives the variable's current value, not what arrives at the
    /// input.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(FloatInput) => Float?.Value ?? 0f,
        nameof(IntegerInput) => Integer?.Value ?? 0,
        nameof(BooleanInput) => Boolean?.Value ?? false,
        nameof(StringInput) => String == null ? "" : String.Value,
        _ => null,
    };
}
