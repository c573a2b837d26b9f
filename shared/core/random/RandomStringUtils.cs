/*
 * Builds random text by drawing characters from a charset, and composes ids, names and addresses
 * from such pieces. The helpers that take a seed end in GenerateRandomString, which picks the
 * generator. Lengths and numeric parts come from RandomUtils instead, so the order of the calls
 * decides what a seeded run yields.
 */
using System.Globalization;

namespace OskelShared.Package.Utils;

/// <summary>Random strings, and ids in the backend's formats. Not suitable for secrets.</summary>
public static class RandomStringUtils
{
    public const string AlphabeticChars = "aAbBcCdDeEfFgGhHiIjJkKlLmMnNoOpPqQrRsStTuUvVwWxXyYzZ";
    public const string NumericChars = "0123456789";
    public const string AlphanumericChars = AlphabeticChars + NumericChars;
    public const string SymbolChars = "!@#$%^&*()-_=+[{]}\\|'\";:/?.>,<`~";
    public const string WhitespaceChars = " \t\n";
    public const string AllChars = AlphanumericChars + SymbolChars + WhitespaceChars;

    private static readonly string[] EmailDomains =
        ["example.com", "example.net", "example.org", "mail.example.com", "mail.example.net", "mail.example.org"];

    private static readonly Random RNG = new(unchecked((int)Time.UtcNow.ToUnixTimeMilliseconds()));

    /// <param name="charset">The characters to draw from; one that occurs twice is twice as likely.</param>
    /// <param name="length">The number of characters.</param>
    /// <param name="seed">The same seed gives the same text.</param>
    public static string GenerateRandomString(string charset, int length, int? seed = null)
    {
        // A given seed wins, then Randomness.Seeded, then RNG. Random instances are not
        // thread-safe, so the instance itself is locked; RandomUtils locks the same object when it
        // uses Randomness.Seeded. An empty charset or a negative length makes GetItems throw.
        var random = seed is { } given ? new Random(given) : Randomness.Seeded ?? RNG;
        lock (random)
            return new string(random.GetItems<char>(charset, length));
    }

    public static string RandomString(string charset, int length, int? seed = null) => GenerateRandomString(charset, length, seed);

    public static string Random(int length, int? seed = null) => RandomString(AllChars, length, seed);

    public static string RandomAlphanumeric(int length, int? seed = null) => RandomString(AlphanumericChars, length, seed);

    public static string RandomNumeric(int length, int? seed = null) => RandomString(NumericChars, length, seed);

    public static string RandomAlphabetic(int length, int? seed = null) => RandomString(AlphabeticChars, length, seed);

    /// <summary>
    /// The charset holds each letter in both cases, so after upper-casing a letter is twice as
    /// likely as a digit: 2 in 62 against 1 in 62.
    /// </summary>
    public static string GenerateRandomPlayFabId() => RandomAlphanumeric(16).ToUpperInvariant();

    public static string RandomItemInstanceId() => GenerateRandomPlayFabId();

    public static string RandomPlayerId() => GenerateRandomPlayFabId();

    public static string RandomSessionTicket() => Random(256).EncodeBase64();

    public static string RandomEmailDomain() => EmailDomains.RandomElement();

    /// <summary>
    /// Upper bounds are exclusive: 5 to 9 letters and 0 to 2 more characters precede the @.
    /// </summary>
    public static string RandomEmailAddress() =>
        $"{RandomAlphabetic(RandomUtils.NextInt(5, 10))}{RandomAlphanumeric(RandomUtils.NextInt(0, 3))}@{RandomEmailDomain()}";

    /// <summary>One or two words and up to two digits.</summary>
    public static string RandomDisplayName()
    {
        // The result has 3 to 15 characters, the longest being 6 + 1 + 6 + 2.
        var hasTwoWords = RandomUtils.NextBool();
        var digits = RandomUtils.NextInt(0, 3);
        var name = RandomAlphabetic(RandomUtils.NextInt(3, 7));
        if (hasTwoWords)
            name += " " + RandomAlphabetic(RandomUtils.NextInt(3, 7));
        return name + RandomNumeric(digits);
    }

    public static (string PlayerId, string DisplayName) RandomPlayerIdAndDisplayName() => (RandomPlayerId(), RandomDisplayName());

    /// <summary>A wallet address: "0x" and 64 digits.</summary>
    public static string RandomBlockchainAddress()
    {
        // Each half joins two 64-bit draws, and x32 pads it with zeros to 32 digits, so the
        // address has 66 characters whatever is drawn.
        var low = new UInt128(RandomUtils.NextULong(), RandomUtils.NextULong());
        var high = new UInt128(RandomUtils.NextULong(), RandomUtils.NextULong());
        return string.Create(CultureInfo.InvariantCulture, $"0x{high:x32}{low:x32}");
    }

    public static string RandomIpv4Address() => string.Join('.', BitConverter.GetBytes(RandomUtils.NextInt()));
}
