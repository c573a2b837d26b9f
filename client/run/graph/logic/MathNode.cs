/*
 * Calculates one of five operations on two numbers, for two kinds of caller. A signal triggers the
 * calculation only as a check, and goes on unless the result is infinite or NaN. A node that reads
 * Result has it calculated anew from the current inputs, so no result is stored.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>Computes a number from its inputs. A result that is not finite is logged and stops the signal.</summary>
public class MathNode : LogicNode
{
    private const float KilometersPerMile = 1.60934f;
    private const float Quarter = 0.25f;

    public enum MathType
    {
        Add = 0,
        Subtract = 1,
        Multiply = 2,
        Divide = 3,

        /// <summary>Rounds a distance to a quarter of the player's preferred unit when <see cref="B"/> is 0.25; otherwise leaves it unchanged.</summary>
        Round = 4,
    }

    public MathType Operation;
    [Input] public float A;
    [Input] public float B;
    [Output, NotAuthored] public float Result;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        var (a, b) = Operands;
        // An unknown operation yields null, which fails the pattern, so the signal is still sent.
        if (Calculate(a, b) is { } result && !float.IsFinite(result))
            Log.Error($"Failed to calculate ({a}{OperatorToString(Operation)}{b}).\n"
                + $"IsNaN: {float.IsNaN(result)} | IsInfinity: {float.IsInfinity(result)}\nAre you dividing by zero? Not continuing execution");
        else
            SendSignal(nameof(Output));
    }

    public static string OperatorToString(MathType op) => op switch
    {
        MathType.Add => "+",
        MathType.Subtract => "-",
        MathType.Multiply => "*",
        MathType.Divide => "/",
        MathType.Round => "~",
        _ => "Unknown",
    };

    protected override object? ValueOf(NodePort port)
    {
        if (port.Name != nameof(Result))
            return null;
        var (a, b) = Operands;
        // Returned unchecked: for 1 / 0 a reader gets infinity, although a signal would stop.
        return Calculate(a, b);
    }

    /// <summary>
    /// A connected port takes precedence over the number set on the node.
    /// </summary>
    private (float A, float B) Operands => (NumberOr(nameof(A), A), NumberOr(nameof(B), B));

    /// <summary>
    /// Float division doesn't throw: 1 / 0 is infinite and 0 / 0 is NaN, which OnInputChanged tests
    /// for.
    /// </summary>
    private float? Calculate(float a, float b) => Operation switch
    {
        MathType.Add => a + b,
        MathType.Subtract => a - b,
        MathType.Multiply => a * b,
        MathType.Divide => a / b,
        MathType.Round => b == Quarter ? RoundToQuarter(a) : a,
        _ => null,
    };

    private static float RoundToQuarter(float a)
    {
        var isInMiles = PlayerController.Instance.PreferredMeasurement == Units.Miles;
        if (isInMiles)
            a *= KilometersPerMile;
        // Counts quarters, rounds to a whole count and scales back: 1.3 becomes 5.2, then 5, then
        // 1.25. Halves go to the even count, so 1.125 (4.5 quarters) gives 1.
        a = (float)(Math.Round((double)(a * 4)) * Quarter);
        return isInMiles ? a / KilometersPerMile : a;
    }
}
