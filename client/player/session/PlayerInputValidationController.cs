/*
 * Checks registration texts against limits and messages held in public fields, and rates the
 * strength of a password. Each Is...Invalid method picks a message in a switch, or null if the
 * text is fine, and IsRefused turns that into the return value and the reason. True therefore
 * means refused. CalculatePasswordStrength stands apart: it uses the same password limits but only
 * gives points and refuses nothing.
 */
using System.Net.Mail;
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

/// <summary>Validation rules and error messages for the registration inputs.</summary>
public class PlayerInputValidationController : GameController<PlayerInputValidationController>
{
    public string MissingEmailErrorMessage = "";
    public string InvalidEmailErrorMessage = "";
    public string EmailAddressAlreadyInUseErrorMessage = "";
    public string EmailAddressesDoNotMatchErrorMessage = "";

    public string MissingDisplayNameErrorMessage = "";
    /// <summary>
    /// Both limits are inclusive. The maximum has to be set: left at 0 it refuses every name, as a
    /// name that isn't blank has at least one character. MaxPasswordLength works the same way.
    /// </summary>
    public int MinDisplayNameLength;
    public int MaxDisplayNameLength;

    /// <summary>May hold "{min}" and "{max}".</summary>
    public string DisplayNameLengthErrorMessage = "";

    public string DisplayNameTakenErrorMessage = "";
    public string DisplayNameProfaneOrInvalidErrorMessage = "";

    public string GenericInvalidPasswordErrorMessage = "";
    public string MissingPasswordErrorMessage = "";
    public int MinPasswordLength;
    public int MaxPasswordLength;
    /// <summary>
    /// A requirement of 0 is switched off: any count meets it, and the strength score gives no
    /// points for it.
    /// </summary>
    public int RequiredLetters;
    public int RequiredCapitalLetters;
    public int RequiredNumbers;
    public int RequiredSymbols;

    /// <summary>May hold "{min}", "{max}", "{letters}", "{caps}", "{numbers}" and "{symbols}".</summary>
    public string PasswordInvalidErrorMessage = "";

    public string EmailAddressInvalidError => InvalidEmailErrorMessage;
    public string EmailAlreadyInUseError => EmailAddressAlreadyInUseErrorMessage;
    public string DisplayNameTakenError => DisplayNameTakenErrorMessage;
    public string DisplayNameProfaneOrInvalidError => DisplayNameProfaneOrInvalidErrorMessage;
    public string GenericInvalidPasswordError => GenericInvalidPasswordErrorMessage;

    /// <summary>
    /// Filled in at each read, so it follows changes to the limits: "{min}-{max}" with 3 and 12
    /// gives "3-12". A null template gives an empty text.
    /// </summary>
    public string SubstitutedDisplayNameLengthErrorMessage => (DisplayNameLengthErrorMessage ?? "")
        .Replace("{min}", $"{MinDisplayNameLength}")
        .Replace("{max}", $"{MaxDisplayNameLength}");

    public string SubstitutedPasswordInvalidErrorMessage => (PasswordInvalidErrorMessage ?? "")
        .Replace("{min}", $"{MinPasswordLength}")
        .Replace("{max}", $"{MaxPasswordLength}")
        .Replace("{letters}", $"{RequiredLetters}")
        .Replace("{caps}", $"{RequiredCapitalLetters}")
        .Replace("{numbers}", $"{RequiredNumbers}")
        .Replace("{symbols}", $"{RequiredSymbols}");

    /// <summary>
    /// Trimming only serves to detect a blank field; the address check gets the text as entered.
    /// The null arm comes first, so email can't be null there.
    /// </summary>
    public bool IsEmailInvalid(string? email, out string reason) => IsRefused(out reason, email.TrimToNull() switch
    {
        null => MissingEmailErrorMessage,
        _ when IsEmailAddress(email!) => null,
        _ => InvalidEmailErrorMessage,
    });

    /// <summary>An empty second field is left to the other checks.</summary>
    public bool IsReEnteredEmailInvalid(string? email, string? reEnterEmail, out string reason) => IsRefused(out reason, reEnterEmail.TrimToNull() switch
    {
        null => null,
        var again when again == email.TrimToNull() => null,
        _ => EmailAddressesDoNotMatchErrorMessage,
    });

    /// <summary>
    /// The length is taken after trimming, so " Bob " counts as 3. A blank name gets the missing
    /// message, not the length message.
    /// </summary>
    public bool IsDisplayNameInvalid(string? displayName, out string reason) => IsRefused(out reason, displayName.TrimToNull()?.Length switch
    {
        null => MissingDisplayNameErrorMessage,
        { } length when length >= MinDisplayNameLength && length <= MaxDisplayNameLength => null,
        _ => SubstitutedDisplayNameLengthErrorMessage,
    });

    /// <summary>
    /// The rules are applied to the trimmed password, so spaces at either end don't help to reach
    /// the minimum length.
    /// </summary>
    public bool IsPasswordInvalid(string? password, out string reason) => IsRefused(out reason, password.TrimToNull() switch
    {
        null => MissingPasswordErrorMessage,
        var trimmed when DoesPasswordMeetDetailsRequirements(trimmed) => null,
        _ => SubstitutedPasswordInvalidErrorMessage,
    });

    /// <summary>Whatever isn't a lower-case letter counts as a capital.</summary>
    public bool DoesPasswordMeetDetailsRequirements(string password) =>
        password.Length >= MinPasswordLength
        && password.Length <= MaxPasswordLength
        && password.Count(char.IsNumber) >= RequiredNumbers
        && password.Count(char.IsLetter) >= RequiredLetters
        && password.Count(character => !char.IsLower(character)) >= RequiredCapitalLetters
        && password.Count(char.IsSymbol) >= RequiredSymbols;

    /// <summary>From 0 to 100.</summary>
    public int CalculatePasswordStrength(string password)
    {
        // With the requirements at 0, "abc12" scores 5 for length and 8 for two digits, 4 for the
        // two characters that aren't lower case, and 2 for the inner digit, together 19. The runs
        // a-b, b-c and 1-2 cost 3 each, which leaves 10.
        var length = password.Length;
        var upper = password.Count(char.IsUpper);
        var lower = password.Count(char.IsLower);
        var numbers = password.Count(char.IsNumber);
        var symbols = password.Count(char.IsSymbol);

        var score = length + 4 * numbers + 6 * symbols;
        // Rewards mixing, so the kind must be present: without the condition, "abcde" would earn
        // 10 points for having no capital at all.
        if (upper > 0)
            score += 2 * (length - upper);
        if (lower > 0)
            score += 2 * (length - lower);
        // Only inner positions count, so a digit or symbol at either end earns nothing here. Texts
        // of up to two characters have no inner position.
        score += 2 * password.Skip(1).SkipLast(1).Count(character => char.IsSymbol(character) || char.IsNumber(character));

        (int Count, int Required)[] requirements =
        [
            (length, MinPasswordLength),
            (numbers, RequiredNumbers),
            (upper + lower, RequiredLetters),
            (upper, RequiredCapitalLetters),
            (symbols, RequiredSymbols),
        ];
        // Two points for each requirement that is switched on and met.
        score += 2 * requirements.Count(rule => rule.Required > 0 && rule.Count >= rule.Required);

        // Takes the length points back if there is no digit or symbol; the next condition does so
        // if there is no letter or symbol. "1111" thus falls from 24 to 20.
        if (numbers + symbols == 0)
            score -= length;
        if (upper + lower + symbols == 0)
            score -= length;
        // Compares each character with its successor: a repeat costs 2, a step up by one character
        // code costs 3, and a step down is free. "1111" has three repeats and drops from 20 to 14.
        foreach (var (character, next) in password.Zip(password.Skip(1)))
            score -= next == character ? 2 : next == character + 1 ? 3 : 0;
        // The deductions can outweigh the points: "abc" comes to -6 when no requirement is set,
        // and returns 0.
        return Math.Clamp(score, 0, 100);
    }

    private static bool IsRefused(out string reason, string? message)
    {
        // Null alone means accepted. An empty message still refuses the input, only without a
        // text, which is the case for message fields left at their default.
        reason = message ?? "";
        return message != null;
    }

    /// <summary>An address, or a name with the address in angle brackets.</summary>
    private static bool IsEmailAddress(string email) =>
        MailAddress.TryCreate(email, out var address) && (address.DisplayName == "" || email.TrimEnd().EndsWith('>'))
        && HasNoStrayDot(address.User) && HasNoStrayDot(address.Host);

    /// <summary>Outside quotes, a dot can't be first, last or next to another dot.</summary>
    private static bool HasNoStrayDot(string part) => part.StartsWith('"') || !part.Split('.').Contains("");
}
