/*
 * Builds the popup for logging in with an existing account and binds its events to the handlers in
 * the other half of the class. Typing in the password field revalidates the form, and Enter there
 * does the same as the submit button.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/LoginExistingUser")]
public partial class LoginExistingUserModalPopupPV : ILayout<LoginExistingUserModalPopupPV>
{
    public static Element Layout(LoginExistingUserModalPopupPV v)
    {
        var password = Parts.Field("Password", "Your password", InputContent.Password).As(out v.PasswordInputField);
        v.PasswordInputField.RichTextInputFieldElement!.OnValueChanged.Bind(_ => v.UpdateValidationStateOfUserPasswordInput());
        v.PasswordInputField.Field.OnEnter.Bind(_ => v.OnSubmitButtonPressed());
        var popup = v.Popup(
            Ui.Text("Welcome back", Look.Title),
            v.EmailField(),
            password,
            v.Submit("Log in"),
            Ui.Row(
                Parts.TextButton("Cancel", () => v.ThisPanelPopper.Pop()).OnBackKey().As(out v.CancelButton).Flex(),
                Parts.TextButton("Forgot password?", v.OnForgotPasswordButtonPressed).As(out v.ForgotPassword).Flex()));
        // The pusher sits on the popup's own object, so it can only be added once the popup has
        // been built.
        v.SendAccountRecoveryPanelPusher = popup.Object.AddPusher(StackName.Boot, BootPanels.SendAccountRecoveryEmail);
        return popup;
    }
}
