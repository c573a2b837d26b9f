/*
 * Shortens a number to its three leading digits and a letter for thousands up to trillions.
 * Provide and ProvideAsync evaluate the input and share Format, which gives NullValue for a value
 * that is not numeric.
 */
namespace OskelShared.Package.Rules;

/// <summary>A number in a few characters: 1.23M.</summary>
[VantleDropdownPath("Strings", "Format Very Large Number To Short String")]
public sealed class TryFormatAsVeryLargeIntegerValue : ComputedText
{
    private static readonly (ulong Size, string Letter)[] magnitudes =
        [(1_000_000_000_000, "T"), (1_000_000_000, "B"), (1_000_000, "M"), (1_000, "K")];

    [DynamicContext, NumericValue] public IValue? NumberValueToFormat;

    public override string DescribeValue => $"LargeNumberToString({NumberValueToFormat?.DescribeValue ?? "<undefined>"})";

    /// <summary>Three significant digits, cut and not rounded, with a letter for the magnitude.</summary>
    public static string TryFormatAsVeryLargeNumber(long number)
    {
        var sign = number < 0 ? "-" : "";
        var size = number < 0 ? (ulong)-number : (ulong)number;

        var unit = 1ul;
        // Finds the power of ten that leaves at most three digits. For 1,234,567 it is 10,000, so
        // cut is 1,230,000 and the result 1.23M; 999,999 becomes 999K and does not round up to
        // 1000K.
        while (size / unit >= 1000)
            unit *= 10;
        var cut = size / unit * unit;

        // The largest magnitude must come first, because the first that fits returns. Nothing
        // follows T, so 10^15 gives 1000T.
        foreach (var (magnitude, letter) in magnitudes)
            if (cut >= magnitude)
                return $"{sign}{(double)cut / magnitude:0.##}{letter}";
        return sign + size;
    }

    protected internal override IValue Provide<C>(C context) => Format(NumberValueToFormat.ProvideIn(context));

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) => Format(await NumberValueToFormat.ProvideInAsync(context));

    private static IValue Format(IValue? value) =>
        value is INumericValue number ? new StringValue(TryFormatAsVeryLargeNumber(number.AsLong())) : NullValue.Instance;
}
