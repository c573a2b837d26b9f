namespace Trailvex.Client;

/// <summary>Lets the player choose another name. True when there is one; the modal closes itself.</summary>
public class ChangeNamePVC : KelvadiPVCModalBehaviour<ChangeNamePV, bool>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ChangeNamePVC));

    /// <summary>How long the player has to wait at least after an error that the name is not to blame for.</summary>
    private const int RestAfterError = 3000;

    internal PlayerInputValidationController ValidationController = null!;
    internal AuthenticationManagementController AuthController = null!;
    internal PanelTypeAssetReference ErrorModalPanelAssetRef = new("panels/ThreeButtonPopup");

    public void Setup() { }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.ResetAllInputStates(true);
    }

    public override async FrameTask<bool> WaitForModalCompletedOrCancelled()
    {
        var isChanged = await ChangeOrLeave();
        if (View is { ShouldReturnToPanel: true } view) await pvcHelper.ClearThenPushMain(view.ReturnToPanel);
        else await (await pvcHelper.MainStack.LoadCached()).PopSpecificAsync(this);
        return isChanged;
    }

    /// <summary>Shows what is wrong with the name.</summary>
    public bool ValidateDisplayName(string displayName)
    {
        var isInvalid = ValidationController.IsDisplayNameInvalid(displayName, out var reason);
        if (isInvalid) View!.InputDisplayName.SetError(reason);
        else View!.InputDisplayName.ResetState(false);
        return !isInvalid;
    }

    /// <summary>A refusal is shown where it belongs and passed on.</summary>
    public async FrameTask AttemptChangeNameAndHandleErrorResponses()
    {
        try
        {
            await AttemptChangeNameAsync();
        }
        catch (RequestErrorException e)
        {
            if (ReasonInName(e) is { } reason) View!.InputDisplayName.SetError(reason);
            else await ShowAsPopup(e);
            throw;
        }
    }

    public async FrameTask AttemptChangeNameAsync()
    {
        View!.SetLinkAccountButtonEnabled(false);
        var name = View.InputDisplayName.CurrentInput;
        if (name != AuthController.DisplayName) await AuthController.UpdateDisplayName(name);
    }

    public FrameTask DisplayErrorModalForApiError() =>
        GenericThreeButtonModalPopupPVC.ShowError(ErrorModalPanelAssetRef, "There was an error changing your display name. Please try again later.");

    protected override void Awake()
    {
        base.Awake();
        (ValidationController, AuthController) = (PlayerInputValidationController.Instance, AuthenticationManagementController.Instance);
    }

    /// <summary>The player may try as often as it takes.</summary>
    private async FrameTask<bool> ChangeOrLeave()
    {
        var mayTrySameAgain = false;
        while (true)
        {
            View!.SetLinkAccountButtonEnabled(mayTrySameAgain);
            try
            {
                await View.WaitForModalCompleteOrCancelled();
                await AttemptChangeNameAndHandleErrorResponses();
                log.Info("The player has a new name.");
                return true;
            }
            catch (OperationCanceledException)
            {
                return false;
            }
            catch (RequestErrorException e)
            {
                mayTrySameAgain = ReasonInName(e) == null;
                View.ResetModalView();
            }
            catch (Exception e)
            {
                log.Error("Some unanticipated exception occurred while waiting for user input. Cancelling this modal.", e);
                return false;
            }
        }
    }

    /// <summary>None when the name is not to blame.</summary>
    private string? ReasonInName(RequestErrorException refusal) => refusal.ErrorCode switch
    {
        PlayFabErrorCode.NameNotAvailable => ValidationController.DisplayNameTakenErrorMessage,
        PlayFabErrorCode.ProfaneDisplayName => ValidationController.DisplayNameProfaneOrInvalidErrorMessage,
        _ => null,
    };

    private async FrameTask ShowAsPopup(RequestErrorException refusal)
    {
        log.Error("The backend did not change the player's name.", refusal);
        var rest = FrameTask.Delay(RestAfterError);
        await DisplayErrorModalForApiError();
        await rest;
    }
}
