/*
 * Hands the current value of a variable to the nodes that read its outputs, without needing a
 * signal. Its TargetOf is shared with ModifyVariable, so both pick the variable for a purpose by
 * the same rule.
 */
namespace Trailvex.Client.Run;

/// <summary>Gives the value of a variable.</summary>
public class VariableNode : JobNode, IUsesVariable
{
    public Usage Purpose;
    public BoolReference? Boolean;
    public IntReference? Integer;
    public FloatReference? Float;
    public StringReference? String;

    [Output, NotAuthored] public bool BooleanOutput;
    [Output, NotAuthored] public int IntegerOutput;
    [Output, NotAuthored] public float FloatOutput;
    [Output, NotAuthored] public string? StringOutput;

    IVariable? IUsesVariable.Target => TargetOf(Purpose, Boolean, Integer, Float, String);

    /// <summary>
    /// A purpose other than the first three falls through to the string. A missing reference gives
    /// null, which the check in IUsesVariable reports.
    /// </summary>
    internal static IVariable? TargetOf(
        Usage purpose, BoolReference? boolean, IntReference? integer, FloatReference? number, StringReference? text) => purpose switch
        {
            Usage.Float => number?.Variable,
            Usage.Boolean => boolean?.Variable,
            Usage.Integer => integer?.Variable,
            _ => text?.Variable,
        };

    /// <summary>Whether the fields of that kind of variable are the ones in use.</summary>
    public bool Show(Usage attributePurpose) => attributePurpose == Purpose;

    /// <summary>
    /// The port's name decides here, not Purpose: reading FloatOutput while only Integer is set
    /// gives 0.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(FloatOutput) => Float?.Value ?? 0f,
        nameof(IntegerOutput) => Integer?.Value ?? 0,
        nameof(BooleanOutput) => Boolean?.Value ?? false,
        nameof(StringOutput) => String == null ? "" : String.Value,
        _ => null,
    };
}
