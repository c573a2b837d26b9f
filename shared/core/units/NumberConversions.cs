namespace OskelShared.Package.Utils;

/// <summary>
/// The model's own way from floating point to whole numbers, the same on every processor: truncated toward zero and
/// held within the type's bounds, not-a-number is 0, and positive infinity is the smallest number.
/// </summary>
public static class NumberConversions
{
    public static int ToInt32(double value) => double.IsPositiveInfinity(value) ? int.MinValue : int.CreateSaturating(value);

    public static long ToInt64(double value) => double.IsPositiveInfinity(value) ? long.MinValue : long.CreateSaturating(value);
}
