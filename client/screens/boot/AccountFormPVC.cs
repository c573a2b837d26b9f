using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the controllers that change the player's account. True when the backend has agreed; the modal closes itself.</summary>
public abstract class AccountFormPVC<Tpvc, Tpv> : KelvadiPVCModalBehaviour<Tpv, bool>
    where Tpvc : class, IPanelViewController
    where Tpv : AccountFormPV<Tpvc>
{
    /// <summary>How long the button rests at least after an error that no field is to blame for.</summary>
    private const int RestAfterError = 3000;

    private protected readonly ILog log;

    internal PlayerInputValidationController ValidationController = null!;
    internal AuthenticationManagementController AuthController = null!;
    internal PanelTypeAssetReference ErrorModalPanelAssetRef = new(WidgetPanels.ThreeButtonPopup);

    protected AccountFormPVC() => log = LogManager.GetLogger(GetType().Name);

    /// <summary>False: after an error that no field is to blame for, the button stays grey until the input changes.</summary>
    protected virtual bool EnablesButtonAfterError => true;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.ResetAllInputStates(true);
    }

    public override async FrameTask<bool> WaitForModalCompletedOrCancelled()
    {
        var isDone = await SendOrLeave();
        if (View is { ShouldReturnToPanel: true } view)
            await pvcHelper.ClearThenPushMain(view.ReturnToPanel);
        else
            await pvcHelper.PopMain(this);
        return isDone;
    }

    public bool ValidateDisplayName(string? displayName) =>
        Show(View!.InputDisplayName, ValidationController.IsDisplayNameInvalid(displayName, out var reason), reason);

    public abstract FrameTask DisplayErrorModalForApiError();

    protected static bool Show(InputFieldWithTitleAndErrorText field, bool isInvalid, string reason)
    {
        if (isInvalid)
            field.SetError(reason);
        else
            field.ResetState(false);
        return !isInvalid;
    }

    protected override void Awake()
    {
        base.Awake();
        (ValidationController, AuthController) = (PlayerInputValidationController.Instance, AuthenticationManagementController.Instance);
    }

    /// <summary>Does what the player has filled the form in for. A refusal has been shown when it is thrown.</summary>
    protected abstract FrameTask Send();

    /// <summary>False when no field is to blame.</summary>
    protected abstract bool TryShowOnField(RequestErrorException refusal);

    /// <summary>The player may try as often as it takes.</summary>
    protected virtual async FrameTask<bool> SendOrLeave()
    {
        View!.SetLinkAccountButtonEnabled(false);
        while (true)
        {
            try
            {
                await View.WaitForModalCompleteOrCancelled();
                await Send();
                return true;
            }
            catch (OperationCanceledException)
            {
                return false;
            }
            catch (RequestErrorException)
            {
                if (View is not { IsCancelled: false })
                    return false;
                View.ResetModalView();
            }
            catch (Exception e)
            {
                log.Error("Some unanticipated exception occurred while waiting for user input. Cancelling this modal.", e);
                return false;
            }
        }
    }

    /// <summary>A refusal is shown where it belongs and passed on.</summary>
    /// <param name="failure">What the log says when no field is to blame.</param>
    protected async FrameTask ShowRefusalOf(FrameTask attempt, string failure)
    {
        try
        {
            await attempt;
        }
        catch (RequestErrorException e)
        {
            if (!TryShowOnField(e))
                await ShowAsPopup(e, failure);
            throw;
        }
    }

    private async FrameTask ShowAsPopup(RequestErrorException refusal, string failure)
    {
        log.Error(failure, refusal);
        var rest = FrameTask.Delay(RestAfterError);
        await DisplayErrorModalForApiError();
        await FrameTask.WaitUntil(() => rest.IsCompleted || View is not { IsCancelled: false });
        if (EnablesButtonAfterError)
            View?.SetLinkAccountButtonEnabled(true);
    }
}
