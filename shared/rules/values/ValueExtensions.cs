namespace OskelShared.Package.Rules;

public static class ValueExtensions
{
    /// <summary>
    /// Evaluates an authored value against a context. Throws a null-reference exception for a null value, and an invalid-cast exception for an
    /// unsupported context type: both are content errors.
    /// </summary>
    public static IValue? ProvideIn<C>(this IValue? value, C context) => ((IValue<C>)value!).ProvideValue(context);

    /// <inheritdoc cref="ProvideIn{C}"/>
    public static ValueTask<IValue?> ProvideInAsync<C>(this IValue? value, C context) => ((IValue<C>)value!).ProvideValueAsync(context);

    /// <summary>The provided value as a whole number; 0 when it isn't a number.</summary>
    public static int AsIntOrZero(this IValue? provided) => (provided as INumericValue)?.AsInt() ?? 0;

    /// <summary>The item that the provided value names, gear included.</summary>
    public static BaseItem? AsItem(this IValue? provided) => (provided as ItemValue)?.TheValue ?? provided.AsGear();

    /// <summary>The gear that the provided value names, also when it names it as an item.</summary>
    public static Gear? AsGear(this IValue? provided) => (provided as GearValue)?.TheValue ?? (provided as ItemValue)?.TheValue as Gear;
}
