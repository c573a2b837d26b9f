/*
 * Grades the text of a password field and writes the result, with its colour, into a label.
 * UpdateTextDisplay runs once at start and again when the field's change event calls it. It asks
 * the shared validation controller whether the password is invalid, and only if it is not does it
 * request a strength number, which Grade turns into a text and a colour.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.UI;

/// <summary>Shows a password's strength in a label, which is hidden while the password is invalid.</summary>
public class PasswordStrengthTextDisplay : Component
{
    internal string VeryHighComplexityText = "Strength: Very Strong";
    internal Color VeryHighComplexityColor = new(0, 1, 0);
    /// <summary>
    /// The minimums are inclusive and must fall from very high to medium, because Grade takes the
    /// first one that the strength reaches.
    /// </summary>
    internal int VeryHighComplexityMinStrength = 75;
    internal string HighComplexityText = "Strength: Strong";
    internal Color HighComplexityColor = new(0, 1, 0);
    internal int HighComplexityMinStrength = 50;
    internal string MediumComplexityText = "Strength: Medium";
    internal Color MediumComplexityColor = new(1, 235 / 255f, 4 / 255f);
    internal int MediumComplexityMinStrength = 25;
    internal string LowComplexityText = "Strength: Weak";
    internal Color LowComplexityColor = new(1, 0, 0);

    internal TextInput PasswordInputElement = null!;
    internal Label PasswordStrengthTextElement = null!;

    public int LowComplexityMinStrength => 0;

    /// <summary>Handler for the password field's value-changed event.</summary>
    public void UpdateTextDisplay()
    {
        var (rules, password) = (PlayerInputValidationController.Instance, PasswordInputElement.Text);
        var isInvalid = rules.IsPasswordInvalid(password, out _);
        PasswordStrengthTextElement.SceneObject.SetActive(!isInvalid);
        if (!isInvalid)
            (PasswordStrengthTextElement.Text, PasswordStrengthTextElement.Color) = Grade(rules.CalculatePasswordStrength(password));
    }

    protected override void Start() => UpdateTextDisplay();

    /// <summary>
    /// With the default minimums, 50 is strong and 49 is medium. Whatever lies under the medium
    /// minimum, even a negative number, falls through to the low grade.
    /// </summary>
    private (string, Color) Grade(int strength) =>
        strength >= VeryHighComplexityMinStrength ? (VeryHighComplexityText, VeryHighComplexityColor)
        : strength >= HighComplexityMinStrength ? (HighComplexityText, HighComplexityColor)
        : strength >= MediumComplexityMinStrength ? (MediumComplexityText, MediumComplexityColor)
        : (LowComplexityText, LowComplexityColor);
}
