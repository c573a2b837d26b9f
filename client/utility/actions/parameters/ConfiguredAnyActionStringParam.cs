namespace Trailvex.Client.Utility;

/// <summary>A value that is stored as text. A text that can't be read gives the type's zero value.</summary>
public abstract class ConfiguredAnyActionStringParam<T> : BaseConfiguredAnyActionParam<T>, IAuthoredCheck
{
    public string? Value;

    public override FrameTask<object?> GetParameterAsync(object? provided)
    {
        TryConvertString(out var result);
        return FrameTask<object?>.FromResult(result);
    }

    public abstract bool TryConvertString(out T? result);

    /// <summary>Whether the stored text can be read; a missing one passes.</summary>
    public bool ValidateInputValue(string? value, out string? errorMessage, out MessageSeverity errorType)
    {
        var passes = value == null || TryConvertString(out _);
        errorMessage = passes ? null : $"Invalid value. Value must be a valid {typeof(T).Name}.";
        errorType = passes ? MessageSeverity.None : MessageSeverity.Error;
        return passes;
    }

    public IEnumerable<string> Check() => ValidateInputValue(Value, out var problem, out _) ? [] : [problem!];
}
