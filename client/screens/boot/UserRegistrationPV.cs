/*
 * Holds the widgets of the account-linking form and passes the player's input to its controller.
 * Once the form has appeared, the controller sets UserIntentionallyOpenedPrompt, which picks the
 * wording and decides whether the guest button shows. ValidateAllFields hands the trimmed inputs
 * to the controller's validators, which report back through the same input fields. The button
 * handlers only forward to Send and CancelThisModal.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class UserRegistrationPV : AccountFormPV<UserRegistrationPVC>
{
    internal string IntentionalRegistrationTitleText = "";
    internal string PromptedRegistrationTitleText = "";
    internal string IntentionalRegistrationButtonText = "";
    internal string PromptedRegistrationButtonText = "";
    internal Label HeaderTextElement = null!;
    internal Label ActiveButtonTextElement = null!;
    internal Label InactiveButtonTextElement = null!;
    internal InputFieldWithTitleAndErrorText InputEmail = null!;
    internal InputFieldWithTitleAndErrorText InputEmailAgain = null!;
    internal InputFieldWithTitleAndErrorText InputPassword = null!;

    /// <summary>Shown only when the game, not the player, opened the form.</summary>
    internal Button ContinueAsGuestButton = null!;

    internal Button EnabledLinkAccountButton = null!;
    internal Button DisabledLinkAccountButton = null!;

    /// <summary>The popup that says a verification e-mail was sent.</summary>
    internal GenericThreeButtonModalBehaviour VerifyEmailModal = null!;

    /// <summary>Selects the title and button texts: true when the player opened the form, false when the game prompted them.</summary>
    public bool UserIntentionallyOpenedPrompt
    {
        get;
        // Writes straight into the labels and the guest button, so those must be assigned before
        // the first set. Setting the same value again reapplies the texts.
        set
        {
            field = value;
            HeaderTextElement.Text = value ? IntentionalRegistrationTitleText : PromptedRegistrationTitleText;
            ActiveButtonTextElement.Text = InactiveButtonTextElement.Text = value ? IntentionalRegistrationButtonText : PromptedRegistrationButtonText;
            ContinueAsGuestButton.SceneObject.SetActive(!value);
        }
    }

    protected override InputFieldWithTitleAndErrorText[] Fields => [InputDisplayName, InputEmail, InputEmailAgain, InputPassword];

    public override void SetLinkAccountButtonEnabled(bool enabled)
    {
        // Two separate buttons stand for the two states, and opposite flags keep exactly one of
        // them active.
        EnabledLinkAccountButton.SceneObject.SetActive(enabled);
        DisabledLinkAccountButton.SceneObject.SetActive(!enabled);
    }

    public override bool ValidateAllFields()
    {
        var (displayName, email) = (InputDisplayName.CurrentInput.TrimToNull(), InputEmail.CurrentInput.TrimToNull());
        var (again, password) = (InputEmailAgain.CurrentInput.TrimToNull(), InputPassword.CurrentInput.TrimToNull());
        // The array runs all four checks before they are combined, so one bad field doesn't keep
        // the others from showing their errors. A blank input is null here and counts as invalid
        // without reaching its validator. With a blank address and a filled repeat, the repeat's
        // validator still runs and receives a null address.
        bool[] results =
        [
            displayName != null && controller.ValidateDisplayName(displayName),
            email != null && controller.ValidateEmailAddress(email),
            again != null && controller.ValidateReEnterEmailAddress(email, again),
            password != null && controller.ValidatePassword(password),
        ];
        return results.All(isValid => isValid);
    }

    public void OnLinkAccountButtonPressed() => Send();
    public void OnContinueAsGuestButtonPressed() => CancelThisModal();
    public void OnCloseButtonPressed() => CancelThisModal();
}
