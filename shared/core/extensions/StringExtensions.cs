/*
 * Cleans, encodes and validates short texts such as identifiers and codes. The validators accept
 * null and answer false for it, and the two patterns are matched by regexes generated at build
 * time.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.RegularExpressions;

namespace OskelShared.Package.Utils;

public static partial class StringExtensions
{
    /// <summary>The trimmed text; null when nothing remains.</summary>
    public static string? TrimToNull(this string? input) => input?.Trim() is { Length: > 0 } trimmed ? trimmed : null;

    /// <summary>
    /// Changes only the first character: "abc" becomes "Abc", while "1abc", "Abc", an empty text
    /// and null come back as they are.
    /// </summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? Capitalize(this string? input) =>
        string.IsNullOrEmpty(input) || !char.IsLetter(input[0]) || char.IsUpper(input[0])
            ? input
            : char.ToUpperInvariant(input[0]) + input[1..];

    /// <summary>Removes one such character from the end.</summary>
    public static string RemoveSuffixIfExists(this string input, char suffix) => input.EndsWith(suffix) ? input[..^1] : input;

    public static string EncodeBase64(this string input) => Convert.ToBase64String(Encoding.UTF8.GetBytes(input));

    /// <summary>
    /// Throws a FormatException when the text isn't Base64.
    /// </summary>
    public static string DecodeBase64(this string input) => Encoding.UTF8.GetString(Convert.FromBase64String(input));

    /// <summary>
    /// Accepts each format that Guid.TryParse knows, so the digits may come with or without hyphens
    /// or braces.
    /// </summary>
    public static bool IsValidGuid([NotNullWhen(true)] this string? input) => Guid.TryParse(input, out _);

    /// <summary>Six capital letters without O.</summary>
    public static bool IsValidPartyCodeValue([NotNullWhen(true)] this string? input) => input is not null && PartyCodeMatcher().IsMatch(input);

    /// <summary>
    /// The prefix must be a lower-case 0x; the 64 hex digits after it may be of either case.
    /// </summary>
    public static bool IsValidWalletAddressValue([NotNullWhen(true)] this string? input) => input is not null && WalletAddressMatcher().IsMatch(input);

    [GeneratedRegex("^[ABCDEFGHIJKLMNPQRSTUVWXYZ]{6}$")]
    private static partial Regex PartyCodeMatcher();

    [GeneratedRegex("^0x[a-fA-F0-9]{64}$")]
    private static partial Regex WalletAddressMatcher();
}
