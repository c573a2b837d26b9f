namespace Trailvex.Client.Utility;

/// <summary>A value that is stored as it is.</summary>
public abstract class ConfiguredAnyActionParam<T> : BaseConfiguredAnyActionParam<T>
{
    public T? Value;

    public override FrameTask<object?> GetParameterAsync(object? provided) => FrameTask<object?>.FromResult(Value);
}
