namespace Trailvex.Client.Services;

/// <summary>A developer's command, authored in the admin controller's asset. Its argument is the console variable of its type.</summary>
public class AdminAction
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AdminAction));

    public enum VarType
    {
        Void = 0,
        Int = 1,
        String = 2,
        Bool = 3,
        Float = 4,

        /// <summary>Separates the actions in the console, and does nothing.</summary>
        Header = 5,
    }

    public enum Operation
    {
        All = 0,
        Any = 1,
    }

    public VarType Type;
    public string Name = "";
    public bool InvokeViaKeyCode;
    public KeyCode Key;

    /// <summary>How the conditions combine.</summary>
    public Operation Operator;

    public Condition[]? Conditions;
    public BoundEvent VoidAction = new();
    public BoundEvent<int> IntAction = new();
    public BoundEvent<string> StringAction = new();
    public BoundEvent<bool> BoolAction = new();
    public BoundEvent<float> FloatAction = new();

    public string FoldoutName => Type == VarType.Void ? Name : $"{Name} ({Type.ToString().ToLowerInvariant()})";

    /// <summary>Whether the action may run. A condition that throws forbids it.</summary>
    /// <param name="reason">What the last failed condition says; may be empty.</param>
    public bool Evaluate(out string reason)
    {
        reason = "";
        if (Conditions is not { Length: > 0 })
            return true;

        try
        {
            // One failure decides All, one success decides Any.
            var decidingResult = Operator switch
            {
                Operation.All => false,
                Operation.Any => true,
                _ => throw new NotSupportedException($"The {Operator} operator is not supported!"),
            };
            foreach (var condition in Conditions)
            {
                if (condition.Test?.Invoke() is not { } result)
                    continue;
                if (!result)
                    reason = condition.FailureReason;
                if (result == decidingResult)
                    return result;
            }

            return !decidingResult;
        }
        catch (Exception e)
        {
            log.Error("Failed to evaluate conditional!", e);
            reason = "";
            return false;
        }
    }

    public void Do()
    {
        if (!Evaluate(out var reason))
        {
            if (!string.IsNullOrEmpty(reason))
                log.Warn($"Cannot run {Name} since: {reason}");
            return;
        }

        switch (Type)
        {
            case VarType.Void:
                VoidAction.Invoke();
                break;
            case VarType.Int:
                IntAction.Invoke(DevMenuHelper.Int.Value);
                break;
            case VarType.String:
                StringAction.Invoke(DevMenuHelper.String.Value);
                break;
            case VarType.Bool:
                BoolAction.Invoke(DevMenuHelper.Boolean.Value);
                break;
            case VarType.Float:
                FloatAction.Invoke(DevMenuHelper.Float.Value);
                break;
            case VarType.Header:
                log.Info("This is just a fancy header to create clearer seperations, it does nothing. Sorry and I love you");
                break;
            default:
                log.Error($"{Type} is not supported!");
                break;
        }
    }

    public class Condition
    {
        /// <summary>A condition without a test is skipped.</summary>
        public Func<bool>? Test;

        public string FailureReason = "";
    }
}
