namespace Trailvex.Client.Run;

/// <summary>One value on the blackboard of a run, shared by everybody who refers to the asset.</summary>
public abstract class Variable<T> : Asset, IVariable, IVariableType<T>
{
    [Authored] private T runtimeValue = default!;
    [Authored] private bool isStatic;
    [Authored] private T staticValue = default!;

    /// <summary>A constant: references read <see cref="StaticValue"/> and refuse to write.</summary>
    public bool IsStatic => isStatic;

    public T StaticValue => staticValue;

    public T RuntimeValue
    {
        get => runtimeValue;
        set => runtimeValue = value;
    }

    /// <summary>What conditions compare. Unlike references they take no account of <see cref="IsStatic"/>.</summary>
    protected T Current => Loop.IsPlaying ? runtimeValue : staticValue;

    public void Reset() => runtimeValue = staticValue;

    public void SetToDefault()
    {
        if (!isStatic)
            runtimeValue = default!;
    }

    protected override void OnDisable() => Reset();
}
