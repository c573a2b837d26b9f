using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Rules;

public static class MathValueUtils
{
    /// <summary>Builds the value that results from applying an operation to a stored value; <see cref="ValueOperation.Set"/> gives the new one.</summary>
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
