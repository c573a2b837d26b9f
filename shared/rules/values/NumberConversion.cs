namespace OskelShared.Package.Rules;

/// <summary>The conversions that peers of the rules engine agree on.</summary>
public static class NumberConversion
{
    /// <summary>Cuts towards zero and stays within the bounds; not-a-number is 0 and positive infinity the smallest value.</summary>
    public static int ToInt(double number) => double.IsPositiveInfinity(number) ? int.MinValue : (int)number;

    /// <inheritdoc cref="ToInt"/>
    public static long ToLong(double number) => double.IsPositiveInfinity(number) ? long.MinValue : (long)number;
}
