namespace OskelShared.Package.Utils;

/// <summary>
/// Converts floating point to integers identically on every processor: truncated toward zero and clamped to the type's range. NaN gives 0, and
/// positive infinity the minimum value.
/// </summary>
public static class NumberConversions
{
    public static int ToInt32(double value) => double.IsPositiveInfinity(value) ? int.MinValue : int.CreateSaturating(value);

    public static long ToInt64(double value) => double.IsPositiveInfinity(value) ? long.MinValue : long.CreateSaturating(value);
}
