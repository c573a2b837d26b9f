using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Rules;

public static class MathValueUtils
{
    /// <summary>Says as a value what a stored value becomes by an operation; <see cref="ValueOperation.Set"/> takes the new one.</summary>
    [return: NotNullIfNotNull(nameof(newValue))]
    public static IValue? ProvideValueToSet(IValue originalValue, ValueOperation operation, IValue? newValue)
    {
        ArgumentNullException.ThrowIfNull(originalValue);
        if (operation == ValueOperation.Set)
            return newValue;
        if (!MathValue.HasOneOperand(operation))
            ArgumentNullException.ThrowIfNull(newValue);

        return new MathValue(originalValue, operation, newValue);
    }
}
