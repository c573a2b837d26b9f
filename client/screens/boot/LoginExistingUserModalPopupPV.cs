/*
 * Runs the e-mail and password login form on top of the shared account popup. ShowAsync resets the
 * fields, edits revalidate them, and Send logs in and closes the popup. ShowFailure turns rejected
 * credentials into a field error. The recovery button closes this popup and opens the recovery
 * one, handing over the typed address through the DataStore.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Logs in with an e-mail address and password, then closes. The boot screen continues with the new session.</summary>
public partial class LoginExistingUserModalPopupPV : AccountPopupPV
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LoginExistingUserModalPopupPV));

    internal InputFieldWithTitleAndErrorText PasswordInputField = null!;
    internal Button ForgotPassword = null!;
    internal PanelPusher SendAccountRecoveryPanelPusher = null!;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        PrepareInputs();
        // PrepareInputs has just hidden the recovery button, so this must follow it for the button
        // to be visible.
        OnForgotPassword();
    }

    public void PrepareInputs()
    {
        EmailInputField.ResetState(true);
        PasswordInputField.ResetState(true);
        SetLoginButtonEnabled(false);
        CancelButton.SceneObject.SetActive(true);
        ForgotPassword.SceneObject.SetActive(false);
    }

    /// <summary>Shows the button that leads to account recovery.</summary>
    public void OnForgotPassword() => ForgotPassword.SceneObject.SetActive(true);

    /// <summary>Handler for the password field's value-changed event.</summary>
    public void UpdateValidationStateOfUserPasswordInput() => ValidateOrDefer(() => IsPasswordValid() && IsEmailValid(false));

    public void OnForgotPasswordButtonPressed() => SendAccountRecoveryPanelPush().Forget();

    public bool IsPasswordValid()
    {
        // A password of spaces alone counts as missing. The check also updates the field's error
        // text, so calling it has a visible effect.
        var isValid = !string.IsNullOrWhiteSpace(PasswordInputField.CurrentInput);
        Show(PasswordInputField, isValid ? null : "Password is required.");
        return isValid;
    }

    protected override void OnEnterInEmailField() => PasswordInputField.Field.Focus();

    /// <summary>
    /// Stops at an invalid address, so the password isn't marked as missing while the player is
    /// still typing the e-mail.
    /// </summary>
    protected override bool IsInputValidAfterEmailChange() => IsEmailValid(true) && IsPasswordValid();

    /// <summary>
    /// The single &amp; evaluates both sides, so two bad fields both show their error at once.
    /// </summary>
    protected override bool IsInputValid() => IsEmailValid(true) & IsPasswordValid();

    protected override async FrameTask Send()
    {
        // Spaces around the password are dropped, so " abc " is sent as "abc". An exception here
        // skips the pop and the popup stays open.
        await AuthController.LoginWithEmailAndPassword(Email, PasswordInputField.CurrentInput.Trim());
        await ThisPanelPopper.PopAsync();
    }

    protected override bool ShowFailure(Exception failure)
    {
        // These four codes share one message on the e-mail field, which doesn't tell which of the
        // two entries was wrong, and return false. Other failures return true with no field error
        // set here.
        if (failure is not RequestErrorException
            {
                ErrorCode: PlayFabErrorCode.InvalidParams or PlayFabErrorCode.AccountNotFound
                    or PlayFabErrorCode.InvalidEmailAddress or PlayFabErrorCode.InvalidEmailOrPassword,
            })
            return true;

        EmailInputField.SetError("Invalid email address or password.");
        return false;
    }

    private async FrameTask SendAccountRecoveryPanelPush()
    {
        log.Info("ForgotPasswordButton was pressed. Push forgot password panel.");
        // The recovery popup listens on this path to fill in its own field. With no address typed,
        // a value stored earlier is left alone.
        if (Email.Length > 0)
            DataStore.Set(DataPaths.ForgotPasswordEmail, Email);
        // This popup is gone before the next is pushed, so the two don't stack.
        await ThisPanelPopper.PopAsync();
        await FrameTask.NextFrame();
        await SendAccountRecoveryPanelPusher.PushAsync();
    }
}
