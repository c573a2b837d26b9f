/*
 * Offers typed random draws that meet in Draw, which picks a generator and locks it for one call.
 * The integer ranges exclude max, but return it when it equals min. The ranges for long, ulong and
 * uint reduce a full draw by remainder; those for float and double scale a draw from 0 to 1.
 */
namespace OskelShared.Package.Utils;

/// <summary>
/// The model's only source of random numbers. An open <see cref="SharedScope"/> may have its own generator; otherwise a thread-safe shared one is
/// used.
/// </summary>
public static class RandomUtils
{
    private const string MinAboveMax = "min cannot be greater than max.";

    private static readonly Random Randy = new(unchecked((int)Time.UtcNow.ToUnixTimeMilliseconds()));

    public static int NextInt(int min, int max) => Draw((min, max), static (random, range) => random.Next(range.min, range.max));

    public static int NextInt() => Draw(0, static (random, _) => random.Next());

    public static bool NextBool() => NextInt() % 2 == 0;

    /// <summary>
    /// Narrowing to float can round a draw just below 1 up to 1.
    /// </summary>
    public static float NextFloat() => (float)NextDouble();

    public static float NextFloat(float min, float max)
    {
        ThrowIfAbove(min, max);
        return (float)(NextDouble() * (max - min)) + min;
    }

    public static double NextDouble() => Draw(0, static (random, _) => random.NextDouble());

    public static double NextDouble(double min, double max)
    {
        ThrowIfAbove(min, max);
        return (max - min) * NextDouble() + min;
    }

    /// <summary>The bit pattern of a number from 0 to 1, so never negative.</summary>
    public static long NextLong() => BitConverter.DoubleToInt64Bits(NextDouble());

    public static long NextLong(long min, long max)
    {
        if (max < min)
            throw new ArgumentOutOfRangeException(nameof(min), "min cannot be greater than max");
        // Equal bounds return early, since a remainder by zero would throw; the generator is then
        // not advanced.
        return min == max ? max : min + (long)((ulong)NextLong() % (ulong)(max - min));
    }

    /// <summary>
    /// Stays below 0x3FF0000000000000, the bits of 1.0, because NextLong does.
    /// </summary>
    public static ulong NextULong() => (ulong)NextLong();

    public static ulong NextULong(ulong min, ulong max)
    {
        ThrowIfAbove(min, max);
        return min == max ? max : min + NextULong() % (max - min);
    }

    public static uint NextUint() => (uint)NextInt();

    public static uint NextUint(uint min, uint max)
    {
        ThrowIfAbove(min, max);
        // With 5 and 8, a draw of 7 gives 5 + 7 % 3 = 6.
        return min == max ? max : min + NextUint() % (max - min);
    }

    /// <summary>
    /// The explicit empty list selects the other overload; a call without arguments would come back
    /// here.
    /// </summary>
    public static T NextEnum<T>() where T : struct, Enum => NextEnum<T>([]);

    public static T NextEnum<T>(params IReadOnlyCollection<T> excludes) where T : struct, Enum
    {
        // Except also removes duplicates, so an enum value with two names counts once.
        var values = Enum.GetValues<T>().Except(excludes).ToArray();
        return values.Length > 0
            ? values.RandomElement()
            : throw new ArgumentException("No values can be picked at random due to provided excludes.", nameof(excludes));
    }

    private static void ThrowIfAbove<T>(T min, T max) where T : IComparable<T>
    {
        if (min.CompareTo(max) > 0)
            throw new ArgumentOutOfRangeException(nameof(min), MinAboveMax);
    }

    private static TResult Draw<TArgument, TResult>(TArgument argument, Func<Random, TArgument, TResult> draw)
    {
        // The open scope's generator comes first, so that a battle can be replayed apart from
        // others. Random instances are not thread-safe, hence the lock on whichever was picked.
        var random = SharedScope.Current?.Random ?? Randomness.Seeded ?? Randy;
        lock (random)
            return draw(random, argument);
    }
}
