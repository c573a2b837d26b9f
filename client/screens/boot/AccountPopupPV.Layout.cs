/*
 * Each helper builds one element and fills the matching fields of the base class, so a popup's
 * layout has to use all three before the submit logic can run.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// Layout parts shared by the login and account recovery popups.
public abstract partial class AccountPopupPV
{
    private protected Element Popup(params Element[] content)
    {
        var popup = Parts.Popup(content);
        ThisPanelPopper = popup.Object.AddPopper(StackName.Boot);
        return popup;
    }

    private protected Element EmailField()
    {
        var field = Parts.Field("E-mail address", "you@example.com", InputContent.Email).As(out EmailInputField);
        // Bound after the line above, which assigns EmailInputField.
        EmailInputField.RichTextInputFieldElement!.OnValueChanged.Bind(_ => UpdateValidationStateOfUserEmailInput());
        EmailInputField.Field.OnEnter.Bind(_ => OnEnterInEmailField());
        return field;
    }

    private protected Element Submit(string text)
    {
        // Starts as the visible one of the pair, the same state as SetLoginButtonEnabled(false),
        // until valid input swaps them.
        var inactive = Parts.Button(text, (Action?)null, Look.Main).As(out InactiveSubmitButton);
        InactiveSubmitButton.Interactable = false;
        return Ui.Layer(Parts.Button(text, OnSubmitButtonPressed, Look.Main).As(out SubmitButton).Inactive(), inactive);
    }
}
