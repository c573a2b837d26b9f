namespace OskelShared.Package.Rules;

public static class ValueExtensions
{
    /// <summary>
    /// Asks an authored value against a context. A missing value is a null-reference error, one that doesn't
    /// serve this kind of context an invalid-cast error: both are faults of the content.
    /// </summary>
    public static IValue? ProvideIn<C>(this IValue? value, C context) => ((IValue<C>)value!).ProvideValue(context);

    /// <inheritdoc cref="ProvideIn{C}"/>
    public static ValueTask<IValue?> ProvideInAsync<C>(this IValue? value, C context) => ((IValue<C>)value!).ProvideValueAsync(context);

    /// <summary>The numeric reading of a provided value; 0 when it isn't a number.</summary>
    public static int AsIntOrZero(this IValue? provided) => provided is INumericValue number ? number.AsInt() : 0;
}
