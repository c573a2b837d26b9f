namespace Trailvex.Client.Run;

/// <summary>Routes a signal to one of two outputs, depending on its conditions.</summary>
public class ComparerNode : LogicNode
{
    public enum Operation
    {
        All = 0,
        Any = 1,
    }

    public Operation Operator;

    /// <summary>Tests of variables and other assets. One without a target is ignored.</summary>
    public Func<bool>?[]? Conditions = [];

    [Output, NotAuthored] public EmptyIO? Pass;
    [Output, NotAuthored] public EmptyIO? Fail;
    [Output, NotAuthored] public bool Result;

    public override bool UsesStandardOutput => false;

    public override void OnInputChanged() => SendSignal(Evaluate() ? nameof(Pass) : nameof(Fail));

    /// <summary>False without any condition, and when one fails.</summary>
    public bool Evaluate()
    {
        if (Conditions is null or [])
            return false;
        try
        {
            return Operator switch
            {
                Operation.All => Array.TrueForAll(Conditions, condition => condition == null || condition()),
                Operation.Any => Array.Exists(Conditions, condition => condition != null && condition()),
                _ => throw new NotSupportedException($"The {Operator} operator is not supported!"),
            };
        }
        catch (Exception e)
        {
            Log.Error($"Failed to evaluate with graph: {Graph.Name}", e);
            return false;
        }
    }

    protected override object? ValueOf(NodePort port) => port.Name == nameof(Result) ? Evaluate() : $"Result: {Evaluate()}";
}
