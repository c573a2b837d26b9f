namespace Trailvex.Client;

public partial class UserRegistrationPV : PanelViewSelfController<UserRegistrationPVC>, IModalPanelView
{
    internal string IntentionalRegistrationTitleText = "";
    internal string PromptedRegistrationTitleText = "";
    internal string IntentionalRegistrationButtonText = "";
    internal string PromptedRegistrationButtonText = "";
    internal Label HeaderTextElement = null!;
    internal Label ActiveButtonTextElement = null!;
    internal Label InactiveButtonTextElement = null!;
    internal InputFieldWithTitleAndErrorText InputDisplayName = null!;
    internal InputFieldWithTitleAndErrorText InputEmail = null!;
    internal InputFieldWithTitleAndErrorText InputEmailAgain = null!;
    internal InputFieldWithTitleAndErrorText InputPassword = null!;

    /// <summary>Only for a player who was reminded.</summary>
    internal Button ContinueAsGuestButton = null!;

    internal Button EnabledLinkAccountButton = null!;
    internal Button DisabledLinkAccountButton = null!;

    /// <summary>Says that a mail is on its way.</summary>
    internal GenericThreeButtonModalBehaviour VerifyEmailModal = null!;

    /// <summary>Shown at the end instead of the screen below, when it is wanted.</summary>
    internal PanelTypeAssetReference ReturnToPanel = null!;
    internal bool ShouldReturnToPanel;

    private bool intentional;
    private CancellationToken currentCt;

    /// <summary>Settled when the player asks for the link, or leaves.</summary>
    private FrameTaskSource? beginRegistrationTcs;

    /// <summary>Chooses between the words for a player who has asked for this and one who was reminded.</summary>
    public bool UserIntentionallyOpenedPrompt
    {
        get => intentional;
        set
        {
            intentional = value;
            HeaderTextElement.Text = value ? IntentionalRegistrationTitleText : PromptedRegistrationTitleText;
            ActiveButtonTextElement.Text = InactiveButtonTextElement.Text = value ? IntentionalRegistrationButtonText : PromptedRegistrationButtonText;
            ContinueAsGuestButton.SceneObject.SetActive(!value);
        }
    }

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        PrepareModalTcs(cancellationToken);
        ResetAllInputStates(false);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        await base.HideAsync(cancellationToken);
        CancelThisModal();
    }

    public void ResetAllInputStates(bool alsoResetInput)
    {
        foreach (var input in (InputFieldWithTitleAndErrorText[])[InputDisplayName, InputEmail, InputEmailAgain, InputPassword]) input.ResetState(alsoResetInput);
        SetLinkAccountButtonEnabled(false);
    }

    public void SetLinkAccountButtonEnabled(bool enabled)
    {
        EnabledLinkAccountButton.SceneObject.SetActive(enabled);
        DisabledLinkAccountButton.SceneObject.SetActive(!enabled);
    }

    public void PrepareModalTcs(CancellationToken cancellationToken)
    {
        currentCt = cancellationToken;
        beginRegistrationTcs?.TrySetCanceled();
        var source = beginRegistrationTcs = new();
        cancellationToken.Register(() => source.TrySetCanceled());
    }

    /// <summary>Lets the player try again.</summary>
    public void ResetModalView() => PrepareModalTcs(currentCt);

    /// <summary>Shows what is wrong with each field that was filled in. True when all are, and well.</summary>
    public bool ValidateAllFields()
    {
        var (displayName, email) = (InputDisplayName.CurrentInput.TrimToNull(), InputEmail.CurrentInput.TrimToNull());
        var (again, password) = (InputEmailAgain.CurrentInput.TrimToNull(), InputPassword.CurrentInput.TrimToNull());
        bool[] results =
        [
            displayName != null && controller.ValidateDisplayName(displayName),
            email != null && controller.ValidateEmailAddress(email),
            again != null && controller.ValidateReEnterEmailAddress(email, again),
            password != null && controller.ValidatePassword(password),
        ];
        return results.All(isValid => isValid);
    }

    /// <summary>For the change of each field.</summary>
    public void ValidateUserInput() => SetLinkAccountButtonEnabled(ValidateAllFields());

    public void OnLinkAccountButtonPressed()
    {
        if (ValidateAllFields()) beginRegistrationTcs?.TrySetResult();
    }

    public void OnContinueAsGuestButtonPressed() => CancelThisModal();
    public void OnCloseButtonPressed() => CancelThisModal();

    public void CancelThisModal()
    {
        var source = beginRegistrationTcs;
        beginRegistrationTcs = null;
        source?.TrySetCanceled();
    }

    /// <summary>Ends when the player asks for the link with valid input; cancelled when the player leaves.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        if (beginRegistrationTcs is not { IsPending: true }) PrepareModalTcs(currentCt);
        await beginRegistrationTcs!.Task;
        SetLinkAccountButtonEnabled(false);
        return true;
    }
}
