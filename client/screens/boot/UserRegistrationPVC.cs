namespace Trailvex.Client;

/// <summary>Gives a guest's account an e-mail address and a password. True when they are linked; the screen closes itself.</summary>
public class UserRegistrationPVC : KelvadiPVCModalBehaviour<UserRegistrationPV, bool>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(UserRegistrationPVC));

    /// <summary>How long the link button rests at least after an error that no field is to blame for.</summary>
    private const int RestAfterError = 3000;

    internal PlayerInputValidationController ValidationController = null!;
    internal AuthenticationManagementController AuthController = null!;
    internal PanelTypeAssetReference ErrorModalPanelAssetRef = new("panels/ThreeButtonPopup");

    /// <summary>The player has asked for the screen; otherwise it is a reminder. Set before each push.</summary>
    public bool IsOpenedIntentionally;

    public void SetupDetails(bool isOpenedIntentionally) => IsOpenedIntentionally = isOpenedIntentionally;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.ResetAllInputStates(true);
        View.UserIntentionallyOpenedPrompt = IsOpenedIntentionally;
    }

    public override async FrameTask<bool> WaitForModalCompletedOrCancelled()
    {
        var isLinked = await LinkOrLeave();
        if (!isLinked) AuthController.ResetPlayerHasSeenEmailVerificationPrompt();
        if (View is { ShouldReturnToPanel: true } view) await pvcHelper.ClearThenPushMain(view.ReturnToPanel);
        else await (await pvcHelper.MainStack.LoadCached()).PopSpecificAsync(this);
        return isLinked;
    }

    public bool ValidateDisplayName(string? displayName) =>
        Show(View!.InputDisplayName, ValidationController.IsDisplayNameInvalid(displayName, out var reason), reason);

    public bool ValidateEmailAddress(string? emailAddress) =>
        Show(View!.InputEmail, ValidationController.IsEmailInvalid(emailAddress, out var reason), reason);

    public bool ValidateReEnterEmailAddress(string? emailAddress, string? reEnterEmailAddress) =>
        Show(View!.InputEmailAgain, ValidationController.IsReEnteredEmailInvalid(emailAddress, reEnterEmailAddress, out var reason), reason);

    public bool ValidatePassword(string? password) =>
        Show(View!.InputPassword, ValidationController.IsPasswordInvalid(password, out var reason), reason);

    /// <summary>A refusal is shown where it belongs and passed on.</summary>
    public async FrameTask AttemptAccountRegistrationAndHandleErrorResponses()
    {
        try
        {
            await AttemptAccountRegistrationAsync();
        }
        catch (RequestErrorException e)
        {
            if (!TryShowOnField(e)) await ShowAsPopup(e);
            throw;
        }
    }

    /// <summary>A login trims what it sends, so a registration does too.</summary>
    public FrameTask AttemptAccountRegistrationAsync()
    {
        View!.SetLinkAccountButtonEnabled(false);
        var displayName = View.InputDisplayName.CurrentInput;
        return AuthController.LinkEmailAddressAndPasswordToAccount(
            View.InputEmail.CurrentInput.Trim(),
            View.InputPassword.CurrentInput.Trim(),
            displayName == AuthController.DisplayName ? null : displayName);
    }

    public FrameTask DisplayErrorModalForApiError() =>
        GenericThreeButtonModalPopupPVC.ShowError(ErrorModalPanelAssetRef, "There was an error linking your email and password. Please try again later.");

    protected override void Awake()
    {
        base.Awake();
        (ValidationController, AuthController) = (PlayerInputValidationController.Instance, AuthenticationManagementController.Instance);
    }

    private static bool Show(InputFieldWithTitleAndErrorText field, bool isInvalid, string reason)
    {
        if (isInvalid) field.SetError(reason);
        else field.ResetState(false);
        return !isInvalid;
    }

    /// <summary>The player may try as often as it takes.</summary>
    private async FrameTask<bool> LinkOrLeave()
    {
        View!.SetLinkAccountButtonEnabled(false);
        while (true)
        {
            AuthController.PlayerHasSeenEmailVerificationPrompt();
            try
            {
                await View.WaitForModalCompleteOrCancelled();
                await AttemptAccountRegistrationAndHandleErrorResponses();
                await View.VerifyEmailModal.ShowModalAsync();
                log.Info("Successfully linked user credentials to their account.");
                return true;
            }
            catch (OperationCanceledException)
            {
                return false;
            }
            catch (RequestErrorException)
            {
                View.ResetModalView();
            }
            catch (Exception e)
            {
                log.Error("Some unanticipated exception occurred while waiting for user input. Cancelling this modal.", e);
                return false;
            }
        }
    }

    /// <summary>False when no field is to blame.</summary>
    private bool TryShowOnField(RequestErrorException refusal)
    {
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
        if (shown is not var (field, reason)) return false;
        field.SetError(reason);
        if (field == View!.InputEmail) View.InputEmailAgain.ResetState(false);
        return true;
    }

    /// <summary>Some refusals tell only in words what they are about.</summary>
    private static PlayFabErrorCode FindCode(string message) => message.ToLowerInvariant() switch
    {
        var text when text.Contains("invalid input parameters") => PlayFabErrorCode.ProfaneDisplayName,
        var text when text.Contains("email address") => PlayFabErrorCode.InvalidEmailAddress,
        var text when text.Contains("password") => PlayFabErrorCode.InvalidPassword,
        _ => PlayFabErrorCode.InvalidParams,
    };

    private async FrameTask ShowAsPopup(RequestErrorException refusal)
    {
        log.Error("An error occurred while attempting to link user credentials to the PlayFab API.", refusal);
        var rest = FrameTask.Delay(RestAfterError);
        await DisplayErrorModalForApiError();
        await rest;
        View?.SetLinkAccountButtonEnabled(true);
    }
}
