namespace Trailvex.Client.Utility;

public static class MathExt
{
    /// <summary>Maps a value from one range to another, without clamping.</summary>
    public static float Remap(this float oldValue, float oldMin, float oldMax, float newMin, float newMax) =>
        (oldValue - oldMin) * (newMax - newMin) / (oldMax - oldMin) + newMin;

    /// <summary>Writes an amount with its three leading digits, the others cut: 1,230 or 12.3K.</summary>
    public static string TryFormatAsVeryLargeNumber(this ulong num)
    {
        var unit = 1ul;
        while (num / unit >= 1000)
            unit *= 10;
        var cut = num / unit * unit;

        return cut switch
        {
            >= 1_000_000_000_000 => $"{cut / 1e12:0.##}T",
            >= 1_000_000_000 => $"{cut / 1e9:0.##}B",
            >= 1_000_000 => $"{cut / 1e6:0.##}M",
            >= 10_000 => $"{cut / 1e3:0.##}K",
            _ => $"{cut:#,0}",
        };
    }

    /// <inheritdoc cref="TryFormatAsVeryLargeNumber(ulong)"/>
    public static string TryFormatAsVeryLargeNumber(this uint num) => TryFormatAsVeryLargeNumber((ulong)num);

    /// <inheritdoc cref="TryFormatAsVeryLargeNumber(ulong)"/>
    public static string TryFormatAsVeryLargeNumber(this int num) => TryFormatAsVeryLargeNumber((ulong)num);

    /// <inheritdoc cref="TryFormatAsVeryLargeNumber(ulong)"/>
    public static string TryFormatAsVeryLargeNumber(this byte num) => TryFormatAsVeryLargeNumber((ulong)num);
}
