namespace Trailvex.Client.Run;

/// <summary>The logger that all references share.</summary>
internal static class VariableReference
{
    public static readonly ILog Log = LogManager.GetLogger(nameof(VariableReference));
}

/// <summary>Names a variable inside a controller, a node or a view, and reads and writes it by its rules.</summary>
public abstract class VariableReference<T1, T2> where T2 : Variable<T1>
{
    public T2? Variable;

    public T1 Value
    {
        get => Variable!.IsStatic || !Loop.IsPlaying ? Variable.StaticValue : Variable.RuntimeValue;
        set
        {
            if (Variable!.IsStatic)
                VariableReference.Log.Warn($"{Variable.Name} is marked as static and cannot be set");
            else if (!Loop.IsPlaying)
                VariableReference.Log.Error("Variable can't be set while not playing!");
            else
                Variable.RuntimeValue = value;
        }
    }
}
