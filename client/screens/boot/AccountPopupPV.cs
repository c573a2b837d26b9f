using System.Net.Mail;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Base of the boot screen's popups that send an e-mail address to the service. One request runs at a time.</summary>
public abstract partial class AccountPopupPV : PanelView
{
    private static readonly TimeSpan retryCooldown = TimeSpan.FromSeconds(2);

    internal InputFieldWithTitleAndErrorText EmailInputField = null!;
    internal Button SubmitButton = null!;

    /// <summary>A disabled stand-in, shown while <see cref="SubmitButton"/> is hidden.</summary>
    internal Button InactiveSubmitButton = null!;
    internal Button CancelButton = null!;
    internal PanelPopper ThisPanelPopper = null!;

    private bool isSending;
    private bool wasEditedMeanwhile;

    protected static AuthenticationManagementController AuthController => AuthenticationManagementController.Instance;

    protected string Email => EmailInputField.CurrentInput.Trim();

    /// <summary>Handler for the e-mail field's value-changed event.</summary>
    public void UpdateValidationStateOfUserEmailInput() => ValidateOrDefer(IsInputValidAfterEmailChange);

    public void OnSubmitButtonPressed() => OnSubmitButtonPressedAsync().Forget();

    public void SetLoginButtonEnabled(bool enabled)
    {
        SubmitButton.SceneObject.SetActive(enabled);
        InactiveSubmitButton.SceneObject.SetActive(!enabled);
    }

    public bool IsEmailValid(bool updateErrorState)
    {
        var error = Email.Length == 0 ? "Email is required." : MailAddress.TryCreate(Email, out _) ? null : "Invalid email address.";
        if (updateErrorState)
            Show(EmailInputField, error);
        return error == null;
    }

    protected static void Show(InputFieldWithTitleAndErrorText field, string? error)
    {
        if (error == null)
            field.ResetState(false);
        else
            field.SetError(error);
    }

    protected virtual void OnEnterInEmailField() => OnSubmitButtonPressed();

    protected abstract bool IsInputValidAfterEmailChange();

    /// <summary>Validates all fields and shows their errors.</summary>
    protected abstract bool IsInputValid();

    protected abstract FrameTask Send();

    /// <summary>Handles a failed request. True when the same input may be retried, false when the player has to edit it first.</summary>
    protected abstract bool ShowFailure(Exception failure);

    /// <summary>Enables the submit button if the input is valid. During a request, validation is deferred until it ends.</summary>
    protected void ValidateOrDefer(Func<bool> isValid)
    {
        if (isSending)
            wasEditedMeanwhile = true;
        else
            SetLoginButtonEnabled(isValid());
    }

    private async FrameTask OnSubmitButtonPressedAsync()
    {
        SetLoginButtonEnabled(false);
        if (isSending || !IsInputValid())
            return;
        (isSending, wasEditedMeanwhile) = (true, false);
        CancelButton.SceneObject.SetActive(false);
        var mayTryAgain = false;
        try
        {
            await Send();
        }
        catch (Exception e)
        {
            mayTryAgain = ShowFailure(e);
            if (mayTryAgain)
                await FrameTask.Delay(retryCooldown);
        }
        finally
        {
            isSending = false;
            if (this.Exists())
            {
                CancelButton.SceneObject.SetActive(true);
                if (wasEditedMeanwhile)
                    SetLoginButtonEnabled(IsInputValid());
                else if (mayTryAgain)
                    SetLoginButtonEnabled(true);
            }
        }
    }
}
