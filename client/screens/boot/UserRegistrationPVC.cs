/*
 * Drives the form that links credentials to the current account. The view's ValidateAllFields
 * calls the validators here, and each passes its verdict and reason to Show together with the
 * field concerned. Sending goes from SendOrLeave, which guards the home screen's prompt flag, to
 * Send, then to the registration request, and ends with the verification popup. If the service
 * refuses, TryShowOnField looks for the input that the error belongs to.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Links an e-mail address and a password to a guest account.</summary>
public class UserRegistrationPVC : AccountFormPVC<UserRegistrationPVC, UserRegistrationPV>
{
    /// <summary>True when the player opened the form, false when it is a reminder. Set before each push.</summary>
    public bool IsOpenedIntentionally;

    public void SetupDetails(bool isOpenedIntentionally) => IsOpenedIntentionally = isOpenedIntentionally;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        // IsOpenedIntentionally is only stored until now because the setter writes to the view's
        // labels. Doing this on every appearance lets a reused form switch between its two
        // wordings.
        View!.UserIntentionallyOpenedPrompt = IsOpenedIntentionally;
    }

    /// <summary>
    /// The validator reports whether the value is invalid, whereas ValidateAllFields reads this
    /// method's result as true for a valid one. Keep that difference in mind when adding a
    /// validator.
    /// </summary>
    public bool ValidateEmailAddress(string? emailAddress) =>
        Show(View!.InputEmail, ValidationController.IsEmailInvalid(emailAddress, out var reason), reason);

    /// <summary>
    /// Needs both addresses, because the repeat is judged against the first. The first can be null
    /// when only the repeat was filled in.
    /// </summary>
    public bool ValidateReEnterEmailAddress(string? emailAddress, string? reEnterEmailAddress) =>
        Show(View!.InputEmailAgain, ValidationController.IsReEnteredEmailInvalid(emailAddress, reEnterEmailAddress, out var reason), reason);

    public bool ValidatePassword(string? password) =>
        Show(View!.InputPassword, ValidationController.IsPasswordInvalid(password, out var reason), reason);

    /// <summary>
    /// Wraps the plain request so that a refusal is handled by ShowRefusalOf; the text is passed
    /// along with it. Send uses this version, not the bare request.
    /// </summary>
    public FrameTask AttemptAccountRegistrationAndHandleErrorResponses() =>
        ShowRefusalOf(AttemptAccountRegistrationAsync(), "An error occurred while attempting to link user credentials to the PlayFab API.");

    /// <summary>Sends the registration. The address and password are trimmed, as they are at login.</summary>
    public FrameTask AttemptAccountRegistrationAsync()
    {
        // Switches to the disabled button before the request is created, so a second press can't
        // start another one meanwhile.
        View!.SetLinkAccountButtonEnabled(false);
        var displayName = View.InputDisplayName.CurrentInput;
        // An unchanged display name is passed as null. If the account is already called "Ann",
        // leaving "Ann" in the field gives null, while typing "Anna" passes "Anna".
        return AuthController.LinkEmailAddressAndPasswordToAccount(
            View.InputEmail.CurrentInput.Trim(),
            View.InputPassword.CurrentInput.Trim(),
            displayName == AuthController.DisplayName ? null : displayName);
    }

    public override FrameTask DisplayErrorModalForApiError() =>
        GenericThreeButtonModalPopupPVC.ShowError(ErrorModalPanelAssetRef, "There was an error linking your email and password. Please try again later.");

    /// <summary>Suppresses the home screen's e-mail verification prompt, which this form shows itself, and restores it if no account was linked.</summary>
    protected override async FrameTask<bool> SendOrLeave()
    {
        // The flag is set before the wait, so that the home screen's prompt is already suppressed
        // while this form is being sent or left.
        AuthController.PlayerHasSeenEmailVerificationPrompt();
        var isLinked = await base.SendOrLeave();
        if (!isLinked)
            AuthController.ResetPlayerHasSeenEmailVerificationPrompt();
        return isLinked;
    }

    protected override async FrameTask Send()
    {
        await AttemptAccountRegistrationAndHandleErrorResponses();
        // Reached only if the registration above completes without throwing; an exception there
        // skips both the popup and the log entry.
        await View!.VerifyEmailModal.ShowModalAsync();
        log.Info("Successfully linked user credentials to their account.");
    }

    protected override bool TryShowOnField(RequestErrorException refusal)
    {
        // InvalidParams alone doesn't tell which input is wrong, so the message decides. "Email
        // address is not valid" contains "email address" in lower case, becomes
        // InvalidEmailAddress and lands on the e-mail field. Other codes are used as they come.
        var code = refusal.ErrorCode == PlayFabErrorCode.InvalidParams ? FindCode(refusal.Message) : refusal.ErrorCode;
        (InputFieldWithTitleAndErrorText Field, string Reason)? shown = code switch
        {
            PlayFabErrorCode.InvalidEmailAddress => (View!.InputEmail, ValidationController.InvalidEmailErrorMessage),
            PlayFabErrorCode.EmailAddressNotAvailable => (View!.InputEmail, ValidationController.EmailAddressAlreadyInUseErrorMessage),
            PlayFabErrorCode.InvalidPassword => (View!.InputPassword, ValidationController.GenericInvalidPasswordErrorMessage),
            PlayFabErrorCode.NameNotAvailable => (View!.InputDisplayName, ValidationController.DisplayNameTakenErrorMessage),
            PlayFabErrorCode.ProfaneDisplayName => (View!.InputDisplayName, ValidationController.DisplayNameProfaneOrInvalidErrorMessage),
            _ => null,
        };
        // No entry in the table means no field to blame. Returning false tells the caller that
        // nothing was shown; a new code needs an entry above to appear on a field.
        if (shown is not var (field, reason))
            return false;
        field.SetError(reason);
        // A refused address also resets the repeat field, which was checked against that address.
        // Refusals of the name or password leave it alone.
        if (field == View!.InputEmail)
            View.InputEmailAgain.ResetState(false);
        return true;
    }

    /// <summary>Derives a specific error code from the message of an <c>InvalidParams</c> error.</summary>
    private static PlayFabErrorCode FindCode(string message) => message.ToLowerInvariant() switch
    {
        var text when text.Contains("invalid input parameters") => PlayFabErrorCode.ProfaneDisplayName,
        var text when text.Contains("email address") => PlayFabErrorCode.InvalidEmailAddress,
        var text when text.Contains("password") => PlayFabErrorCode.InvalidPassword,
        _ => PlayFabErrorCode.InvalidParams,
    };
}
