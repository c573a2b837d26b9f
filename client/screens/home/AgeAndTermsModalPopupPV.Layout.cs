/*
 * Builds the consent popup and stores in the view the controls that its logic switches. The start
 * state matches three empty boxes: the hint is visible, the confirmation is hidden and the submit
 * button is disabled. Each checkbox ignores its own new value and calls OnAnyCheckboxUpdated,
 * which looks at all three.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/AgeAndTerms")]
public partial class AgeAndTermsModalPopupPV : ILayout<AgeAndTermsModalPopupPV>
{
    public static Element Layout(AgeAndTermsModalPopupPV v)
    {
        var missing = Ui.Text("Tick all three to go on.", Look.Note);
        // Shares a layer with the hint, and OnAnyCheckboxUpdated keeps just one of the two active,
        // so they never overlap.
        var complete = Ui.Text("That's all of it.", Look.Note.On(Palette.TealDeep)).Inactive();
        (v.checkboxesIncompleted, v.checkboxesCompleted) = (missing.Object, complete.Object);
        return Parts.Popup(
            Ui.Text("Before you sign up", Look.Title),
            Ui.Text("An account lets you log in again on another phone. You can also play on without one.", Look.Body),
            Parts.Checkbox("I accept the terms of service", _ => v.OnAnyCheckboxUpdated()).As(out v.termsCheckbox),
            Parts.Checkbox("I have read the privacy policy", _ => v.OnAnyCheckboxUpdated()).As(out v.privacyCheckbox),
            Parts.Checkbox("I am 16 or older", _ => v.OnAnyCheckboxUpdated()).As(out v.ageCheckbox),
            Ui.Layer(missing, complete),
            Ui.Row(Parts.Button("Terms", v.OnTermsButton).Flex(), Parts.Button("Privacy", v.OnPrivacyButton).Flex()).Gap(12),
            Parts.Button("Agree", v.OnSubmitButton, Look.Main).As(out v.submitButton).Set(button => button.Interactable = false),
            Parts.TextButton("Not now", v.OnCancelButton).OnBackKey());
    }
}
