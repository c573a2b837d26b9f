/*
 * Compares one variable with its last kept value each time Process runs and sends a signal when
 * the two differ. Purpose selects which of the four typed references is in use; ReadNew copies its
 * value into the matching New output and tests it against the Previous output, and KeepAsPrevious
 * then moves the baseline along. Initialize has to run first, because it takes the baseline that
 * the first Process compares with.
 */
namespace Trailvex.Client.Run;

/// <summary>Triggers the graph when a variable has changed since the previous frame.</summary>
public class OnVariableChanged : StarterNode, IUsesVariable
{
    [Output, NotAuthored] public EmptyIO? Output;

    public Usage Purpose;
    public BoolReference? Boolean;
    public IntReference? Integer;
    public FloatReference? Float;
    public StringReference? String;

    [Output, NotAuthored] public bool PreviousBooleanOutput;
    [Output, NotAuthored] public bool NewBooleanOutput;
    [Output, NotAuthored] public int PreviousIntegerOutput;
    [Output, NotAuthored] public int NewIntegerOutput;
    [Output, NotAuthored] public float PreviousFloatOutput;
    [Output, NotAuthored] public float NewFloatOutput;
    [Output, NotAuthored] public string? PreviousStringOutput;
    [Output, NotAuthored] public string? NewStringOutput;

    private IVariable? Target => VariableNode.TargetOf(Purpose, Boolean, Integer, Float, String);

    IVariable? IUsesVariable.Target => Target;

    public override IEnumerable<Action> TestActions => [EditorExecute];

    public override void Initialize()
    {
        base.Initialize();
        // Without a variable there is nothing to compare, so the node turns itself off before
        // ReadNew would dereference the missing reference.
        if (Target == null)
        {
            Log.Error($"Trying to use an {Purpose.ToString().ToLowerInvariant()} but none is set! Disabling this starter node");
            isEnabled = false;
            return;
        }
        // The result is ignored on purpose: this only takes the starting value as the baseline. An
        // integer that starts at 5 would otherwise differ from the initial 0 and signal in the
        // first frame.
        ReadNew();
        KeepAsPrevious();
    }

    public override void Process()
    {
        base.Process();
        if (!IsEnabled || Target == null || !ReadNew())
            return;
        // The signal goes out before the baseline moves, so a node that reads the ports while it
        // is being sent sees both values: after a change from 3 to 5, Previous is 3 and New is 5.
        // Once KeepAsPrevious has run, both are 5.
        SendSignal(nameof(Output));
        KeepAsPrevious();
    }

    /// <summary>Whether the fields of that kind of variable are the ones in use.</summary>
    public bool Show(Usage attributePurpose) => attributePurpose == Purpose;

    /// <summary>
    /// Goes through the normal check, so the test action signals only if the node is enabled and
    /// the value has changed.
    /// </summary>
    public void EditorExecute() => Process();

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Output) => Output,
        nameof(PreviousBooleanOutput) => PreviousBooleanOutput,
        nameof(NewBooleanOutput) => NewBooleanOutput,
        nameof(PreviousIntegerOutput) => PreviousIntegerOutput,
        nameof(NewIntegerOutput) => NewIntegerOutput,
        nameof(PreviousFloatOutput) => PreviousFloatOutput,
        nameof(NewFloatOutput) => NewFloatOutput,
        nameof(PreviousStringOutput) => PreviousStringOutput,
        nameof(NewStringOutput) => NewStringOutput,
        _ => throw new NotSupportedException($"Port {port.Name} is not configured!"),
    };

    /// <summary>Reads the variable into the output, and returns whether it has changed.</summary>
    private bool ReadNew() => Purpose switch
    {
        Usage.Float => (NewFloatOutput = Float!.Value) != PreviousFloatOutput,
        Usage.Boolean => (NewBooleanOutput = Boolean!.Value) != PreviousBooleanOutput,
        Usage.Integer => (NewIntegerOutput = Integer!.Value) != PreviousIntegerOutput,
        _ => (NewStringOutput = String!.Value) != PreviousStringOutput,
    };

    /// <summary>
    /// Copies all four pairs without looking at Purpose; ReadNew writes only the selected New
    /// output, so the other pairs just copy what they already hold.
    /// </summary>
    private void KeepAsPrevious()
    {
        PreviousFloatOutput = NewFloatOutput;
        PreviousBooleanOutput = NewBooleanOutput;
        PreviousIntegerOutput = NewIntegerOutput;
        PreviousStringOutput = NewStringOutput;
    }
}
