/*
 * Checks two separate sets of input rules: the configurable ones in
 * PlayerInputValidationController, which fill in message templates, and the static field checks in
 * AuthenticationManagementController, which report enum values. In the message theories an empty
 * reason stands for accepted input, so the expected boolean is derived from the expected text.
 * xUnit constructs the class anew for each row, so no row sees the host or the rules of another.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class InputValidationTests : IDisposable
{
    private readonly TestHost host = new();

    /// <summary>
    /// The limits are small and differ from one another where possible, so that a placeholder
    /// filled with the wrong number shows up in the expected text. The name template uses {max}
    /// twice because both occurrences have to be replaced.
    /// </summary>
    private readonly PlayerInputValidationController rules = new()
    {
        MissingEmailErrorMessage = "no address",
        InvalidEmailErrorMessage = "bad address",
        EmailAddressesDoNotMatchErrorMessage = "two addresses",
        MissingDisplayNameErrorMessage = "no name",
        MinDisplayNameLength = 3,
        MaxDisplayNameLength = 5,
        DisplayNameLengthErrorMessage = "{min} to {max}, not over {max}",
        MissingPasswordErrorMessage = "no password",
        MinPasswordLength = 6,
        MaxPasswordLength = 12,
        RequiredLetters = 2,
        RequiredCapitalLetters = 1,
        RequiredNumbers = 1,
        RequiredSymbols = 1,
        PasswordInvalidErrorMessage = "{min} {max} {letters} {caps} {numbers} {symbols}",
    };

    public void Dispose() => host.Dispose();

    /// <summary>
    /// These rules accept a host without a dot, a display name before the address and a quoted
    /// local part, but not two addresses in one entry. Address_fields below covers a stricter
    /// check, which refuses ada@example.
    /// </summary>
    [Theory]
    [InlineData(null, "no address")]
    [InlineData(" \t", "no address")]
    [InlineData("ada@example.org", "")]
    [InlineData("ada@localhost", "")]
    [InlineData("Ada <ada@example.org>", "")]
    [InlineData("\"ada one\"@example.org", "")]
    [InlineData("ada", "bad address")]
    [InlineData("ada@", "bad address")]
    [InlineData("ada.@example.org", "bad address")]
    [InlineData("ada@example.org.", "bad address")]
    [InlineData("ada..one@example.org", "bad address")]
    [InlineData("ada one@example.org", "bad address")]
    [InlineData("ada@exam ple.org", "bad address")]
    [InlineData("ada@example.org, eve@example.org", "bad address")]
    public void Addresses(string? email, string reason)
    {
        Assert.Equal(reason != "", rules.IsEmailInvalid(email, out var message));
        Assert.Equal(reason, message);
    }

    /// <summary>
    /// Spaces around either entry are ignored, but letter case counts. An empty second entry gives
    /// no mismatch error.
    /// </summary>
    [Theory]
    [InlineData("ada@example.org", "", "")]
    [InlineData("ada@example.org ", " ada@example.org", "")]
    [InlineData("ada@example.org", "Ada@example.org", "two addresses")]
    public void Addresses_entered_again(string email, string again, string reason)
    {
        Assert.Equal(reason != "", rules.IsReEnteredEmailInvalid(email, again, out var message));
        Assert.Equal(reason, message);
    }

    /// <summary>
    /// Length is measured after trimming: " ab " has four characters but counts as two, below the
    /// minimum of 3. Markup is counted as typed, so "&lt;b&gt;a" is a name of four characters.
    /// </summary>
    [Theory]
    [InlineData("  ", "no name")]
    [InlineData(" ab ", "3 to 5, not over 5")]
    [InlineData(" abc ", "")]
    [InlineData("<b>a", "")]
    [InlineData("abcdef", "3 to 5, not over 5")]
    public void Names(string name, string reason)
    {
        Assert.Equal(reason != "", rules.IsDisplayNameInvalid(name, out var message));
        Assert.Equal(reason, message);
    }

    /// <summary>
    /// The failing rows mostly differ from a good password in one respect: "abcde+" has no digit,
    /// "a12345+" has one letter where two are required, and "abcdefghijk1+" has 13 characters where
    /// 12 are allowed. Spaces at the ends do not help " ab1+ " to reach six. An exclamation mark
    /// fails here in "abcd1!", although ValidateSetPassword below accepts it in "Abcd1!".
    /// </summary>
    [Theory]
    [InlineData(" ", "no password")]
    [InlineData("abcd1+", "")]
    [InlineData("abcde+", "6 12 2 1 1 1")]
    [InlineData("abcd1!", "6 12 2 1 1 1")]
    [InlineData("a12345+", "6 12 2 1 1 1")]
    [InlineData(" ab1+ ", "6 12 2 1 1 1")]
    [InlineData("abcdefghijk1+", "6 12 2 1 1 1")]
    public void Passwords(string password, string reason)
    {
        Assert.Equal(reason != "", rules.IsPasswordInvalid(password, out var message));
        Assert.Equal(reason, message);
    }

    /// <summary>
    /// Length alone earns nothing: eight equal letters and eight in alphabetical order both score
    /// 0, like empty text. The scores are exact, so a change to any weighting these rows touch has
    /// to be reflected here.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("aaaaaaaa", 0)]
    [InlineData("abcdefgh", 0)]
    [InlineData("axbxcxdx", 4)]
    [InlineData("12121212", 36)]
    [InlineData("Keep8Moving+", 60)]
    [InlineData("K+8m?9$Q=2^x7&Zb", 100)]
    public void Strength(string password, int strength) => Assert.Equal(strength, rules.CalculatePasswordStrength(password));

    /// <summary>
    /// Apart from the empty text, each failing row breaks a single rule, so the expected result
    /// does not depend on the order in which the rules are checked.
    /// </summary>
    [Theory]
    [InlineData("", ESetPasswordValidationResult.IsEmpty)]
    [InlineData("Ab1!", ESetPasswordValidationResult.TooShort)]
    [InlineData("Ab1!Ab1!Ab1!Ab1!Ab1", ESetPasswordValidationResult.TooLong)]
    [InlineData("abcd1!", ESetPasswordValidationResult.NoUppercase)]
    [InlineData("ABCD1!", ESetPasswordValidationResult.NoLowercase)]
    [InlineData("Abcde!", ESetPasswordValidationResult.NoNumber)]
    [InlineData("Abcde1", ESetPasswordValidationResult.NoSpecialCharacter)]
    [InlineData("Abcd1!", ESetPasswordValidationResult.Success)]
    public void Password_fields(string text, ESetPasswordValidationResult expected)
    {
        Assert.Equal(expected == ESetPasswordValidationResult.Success, AuthenticationManagementController.ValidateSetPassword(out var result, Field(text)));
        Assert.Equal(expected, result);
    }

    /// <summary>
    /// The two checks agree on what is valid but name it differently, Success in one and None in
    /// the other. The last row matters because a $ anchor in a .NET regular expression also matches
    /// before a final newline.
    /// </summary>
    [Theory]
    [InlineData("", ECheckEmailValidationResult.IsEmpty, ESetEmailValidationResult.IsEmpty)]
    [InlineData("ada.one@mail.example.org", ECheckEmailValidationResult.InvalidFormat, ESetEmailValidationResult.InvalidFormat)]
    [InlineData("ada.one@example.co.uk", ECheckEmailValidationResult.Success, ESetEmailValidationResult.None)]
    [InlineData("ada@example", ECheckEmailValidationResult.InvalidFormat, ESetEmailValidationResult.InvalidFormat)]
    [InlineData("ada@example.org\n", ECheckEmailValidationResult.InvalidFormat, ESetEmailValidationResult.InvalidFormat)]
    public void Address_fields(string text, ECheckEmailValidationResult check, ESetEmailValidationResult set)
    {
        AuthenticationManagementController.ValidateCheckEmail(out var checkResult, Field(text));
        AuthenticationManagementController.ValidateSetEmail(out var setResult, Field(text));

        Assert.Equal((check, set), (checkResult, setResult));
    }

    /// <summary>
    /// TextInput is a component, so it is created by adding it to a scene object.
    /// </summary>
    private static TextInput Field(string text)
    {
        var field = new SceneObject("field").AddComponent<TextInput>();
        field.Text = text;
        return field;
    }
}
