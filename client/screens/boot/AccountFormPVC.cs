using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the controllers of account forms. The result is true when the backend has accepted the change. The modal pops itself.</summary>
public abstract class AccountFormPVC<Tpvc, Tpv> : KelvadiPVCModalBehaviour<Tpv, bool>
    where Tpvc : class, IPanelViewController
    where Tpv : AccountFormPV<Tpvc>
{
    /// <summary>The minimum milliseconds that the submit button stays disabled after an error that belongs to no field.</summary>
    private const int ErrorCooldownMilliseconds = 3000;

    private protected readonly ILog log;

    internal PlayerInputValidationController ValidationController = null!;
    internal AuthenticationManagementController AuthController = null!;
    internal PanelTypeAssetReference ErrorModalPanelAssetRef = new(WidgetPanels.ThreeButtonPopup);

    protected AccountFormPVC() => log = LogManager.GetLogger(GetType().Name);

    /// <summary>Whether the submit button is re-enabled after an error that belongs to no field. If not, it stays disabled until the input changes.</summary>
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

    /// <summary>Submits the form. A <see cref="RequestErrorException"/> is shown to the player before it is thrown.</summary>
    protected abstract FrameTask Send();

    /// <summary>Shows a backend error on the field that caused it. False when it belongs to no field.</summary>
    protected abstract bool TryShowOnField(RequestErrorException refusal);

    /// <summary>Waits for input and submits it, again after each backend error. False when the player cancels or an unexpected exception is thrown.</summary>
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

    /// <summary>Awaits a request. A backend error is shown on its field or in a popup, then rethrown.</summary>
    /// <param name="failure">The log message for an error that belongs to no field.</param>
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
        var cooldown = FrameTask.Delay(ErrorCooldownMilliseconds);
        await DisplayErrorModalForApiError();
        await FrameTask.WaitUntil(() => cooldown.IsCompleted || View is not { IsCancelled: false });
        if (EnablesButtonAfterError)
            View?.SetLinkAccountButtonEnabled(true);
    }
}
