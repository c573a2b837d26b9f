/*
 * Folds email addresses to one trimmed, lower-case form and checks its rough shape.
 */
namespace Trailvex.Server;

internal static class EmailAddresses
{
    public const int Longest = 254;

    /// <summary>Validates an address and returns the form in which it is stored and compared.</summary>
    public static string Check(string? address)
    {
        var text = Fold(address);
        var at = text.IndexOf('@');
        var isValid = text.Length <= Longest
            && at > 0 && at == text.LastIndexOf('@')
            && text.IndexOf('.', at) > at + 1 && !text.EndsWith('.')
            && !text.Any(c => char.IsWhiteSpace(c) || char.IsControl(c) || c is ',' or ';' or '<' or '>');
        return isValid ? text : throw new Refusal(PlayFabErrorCode.InvalidEmailAddress, "Email address not valid");
    }

    /// <summary>
    /// Null becomes "", which Check refuses for lack of an @.
    /// </summary>
    public static string Fold(string? address) => address?.Trim().ToLowerInvariant() ?? "";
}
