/*
 * Checks the text of e-mail and password fields and turns the outcome into a message for the
 * player, with static methods that keep no state. A Validate method picks one enum value in a
 * switch, hands it out through its out parameter and returns true only for the value that means
 * accepted. The matching Render method maps that value to a text, which is empty where nothing
 * should be shown. The check-password texts take an ETryLoginResult instead, which comes from an
 * attempted login and not from a check here.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Trailvex.Client.Player;

// Checks of a login's input fields, and the messages for them.
public partial class AuthenticationManagementController
{
    /// <summary>
    /// Both bounds are inclusive: 6 and 18 characters pass, 5 and 19 don't.
    /// </summary>
    private const int MinSetPasswordLength = 6;
    private const int MaxSetPasswordLength = 18;

    public static bool ValidateSetPassword(out ESetPasswordValidationResult result, TextInput passwordInput)
    {
        var password = passwordInput.Text;
        var kinds = password.Select(KindOf).ToHashSet();
        // The first arm that fits wins, so the player sees one reason at a time, with length
        // before content. "abc" gives TooShort although it has no uppercase letter either;
        // "abcdef" is long enough and gives NoUppercase; "Abcde1!" passes.
        result = password.Length switch
        {
            0 => ESetPasswordValidationResult.IsEmpty,
            < MinSetPasswordLength => ESetPasswordValidationResult.TooShort,
            > MaxSetPasswordLength => ESetPasswordValidationResult.TooLong,
            _ when !kinds.Contains(CharacterKind.Upper) => ESetPasswordValidationResult.NoUppercase,
            _ when !kinds.Contains(CharacterKind.Lower) => ESetPasswordValidationResult.NoLowercase,
            _ when !kinds.Contains(CharacterKind.Digit) => ESetPasswordValidationResult.NoNumber,
            _ when !kinds.Contains(CharacterKind.Special) => ESetPasswordValidationResult.NoSpecialCharacter,
            _ => ESetPasswordValidationResult.Success,
        };
        return result == ESetPasswordValidationResult.Success;
    }

    public static bool ValidateCheckEmail(out ECheckEmailValidationResult result, TextInput emailInput)
    {
        // The empty field has its own result and must be tested before the pattern, which would
        // report it as a bad format. A single space isn't empty and gives InvalidFormat.
        result = emailInput.Text switch
        {
            "" => ECheckEmailValidationResult.IsEmpty,
            var email when EmailFormat().IsMatch(email) => ECheckEmailValidationResult.Success,
            _ => ECheckEmailValidationResult.InvalidFormat,
        };
        return result == ECheckEmailValidationResult.Success;
    }

    public static bool ValidateSetEmail(out ESetEmailValidationResult result, TextInput emailInput)
    {
        // None is the accepted value here, since this enum has no Success.
        result = emailInput.Text switch
        {
            "" => ESetEmailValidationResult.IsEmpty,
            var email when EmailAlreadyExists(email) => ESetEmailValidationResult.AlreadyExists,
            var email when EmailFormat().IsMatch(email) => ESetEmailValidationResult.None,
            _ => ESetEmailValidationResult.InvalidFormat,
        };
        return result == ESetEmailValidationResult.None;
    }

    /// <summary>Always false: only the backend can tell, and it rejects a duplicate at registration.</summary>
    public static bool EmailAlreadyExists(string email) => false;

    public static string RenderCheckPasswordValidationResultAsString(ETryLoginResult reason) => reason switch
    {
        ETryLoginResult.None or ETryLoginResult.InvalidEmailOrPassword => "",
        ETryLoginResult.PasswordIncorrect => "The password you entered is incorrect.",
        ETryLoginResult.EmailNotFound => "Email not found.",
        _ => "Unknown error.",
    };

    /// <summary>
    /// Meant for refusals: Success has no arm of its own and would come out as "Unknown error."
    /// </summary>
    public static string RenderSetPasswordValidationResultAsString(ESetPasswordValidationResult reason) => reason switch
    {
        ESetPasswordValidationResult.None or ESetPasswordValidationResult.IsEmpty => "",
        ESetPasswordValidationResult.TooShort => "Password too short.",
        ESetPasswordValidationResult.TooLong => "Password too long.",
        ESetPasswordValidationResult.NoUppercase => "Password has no uppercase character.",
        ESetPasswordValidationResult.NoLowercase => "Password has no lower case character.",
        ESetPasswordValidationResult.NoNumber => "Password has no numeric character.",
        ESetPasswordValidationResult.NoSpecialCharacter => "Password needs a special character.",
        _ => "Unknown error.",
    };

    public static string RenderSetEmailValidationResultAsString(ESetEmailValidationResult result) => result switch
    {
        ESetEmailValidationResult.None or ESetEmailValidationResult.IsEmpty => "",
        ESetEmailValidationResult.InvalidFormat => "Invalid email format.",
        ESetEmailValidationResult.AlreadyExists => "Email already exists.",
        _ => "Unknown error.",
    };

    /// <summary>
    /// An empty field gets a text here, while the renderers for a new e-mail address or password
    /// stay silent about it.
    /// </summary>
    public static string RenderCheckEmailValidationResultAsString(ECheckEmailValidationResult result) => result switch
    {
        ECheckEmailValidationResult.Success => "",
        ECheckEmailValidationResult.IsEmpty => "No email entered.",
        ECheckEmailValidationResult.InvalidFormat => "Invalid email format.",
        _ => "Unknown error.",
    };

    /// <summary>
    /// Goes by Unicode category, not by ASCII ranges: 'É' is Upper, '_' and '$' are Special. A
    /// space is Other, which adds to the length but meets none of the four requirements.
    /// </summary>
    private static CharacterKind KindOf(char character) => char.GetUnicodeCategory(character) switch
    {
        UnicodeCategory.UppercaseLetter => CharacterKind.Upper,
        UnicodeCategory.LowercaseLetter => CharacterKind.Lower,
        UnicodeCategory.DecimalDigitNumber => CharacterKind.Digit,
        _ when char.IsSymbol(character) || char.IsPunctuation(character) => CharacterKind.Special,
        _ => CharacterKind.Other,
    };

    [GeneratedRegex(@"\A[\w.\-]+@[\w\-]+(\.\w{2,3})+\z")]
    private static partial Regex EmailFormat();

    private enum CharacterKind
    {
        Other,
        Upper,
        Lower,
        Digit,
        Special,
    }
}
