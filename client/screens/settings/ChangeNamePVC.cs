/*
 * Sends a new display name to the backend and shows the reason when it is refused. Send runs the
 * attempt inside ShowRefusalOf. TryShowOnField puts a refusal that concerns the name on the field,
 * while DisplayErrorModalForApiError supplies a general message.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Changes the player's display name.</summary>
public class ChangeNamePVC : AccountFormPVC<ChangeNamePVC, ChangeNamePV>
{
    protected override bool EnablesButtonAfterError => false;

    public void Setup() { }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        FocusName().Forget();
    }

    public FrameTask AttemptChangeNameAndHandleErrorResponses() =>
        ShowRefusalOf(AttemptChangeNameAsync(), "The backend did not change the player's name.");

    public async FrameTask AttemptChangeNameAsync()
    {
        // Hidden before the request starts, so that a second press of the button cannot send
        // another one. An unchanged name sends no request at all.
        View!.SetLinkAccountButtonEnabled(false);
        var name = View.InputDisplayName.CurrentInput;
        if (name != AuthController.DisplayName)
            await pvcHelper.CoverUntil(AuthController.UpdateDisplayName(name));
    }

    public override FrameTask DisplayErrorModalForApiError() =>
        GenericThreeButtonModalPopupPVC.ShowError(ErrorModalPanelAssetRef, "There was an error changing your display name. Please try again later.");

    protected override async FrameTask Send()
    {
        await AttemptChangeNameAndHandleErrorResponses();
        log.Info("The player has a new name.");
    }

    protected override bool TryShowOnField(RequestErrorException refusal)
    {
        // Two codes have a message for the field. For example, NameNotAvailable shows the "taken"
        // text and returns true; any other code gives null, leaves the field alone and returns
        // false.
        var reason = refusal.ErrorCode switch
        {
            PlayFabErrorCode.NameNotAvailable => ValidationController.DisplayNameTakenErrorMessage,
            PlayFabErrorCode.ProfaneDisplayName => ValidationController.DisplayNameProfaneOrInvalidErrorMessage,
            _ => null,
        };
        if (reason != null)
            View!.InputDisplayName.SetError(reason);
        return reason != null;
    }

    /// <summary>Waits a frame: the stack unlocks the input after the panel has appeared.</summary>
    private async FrameTask FocusName()
    {
        await FrameTask.NextFrame();
        // The panel may have closed during the frame waited, so its visibility is checked before
        // the view is used.
        if (IsVisible)
            View!.InputDisplayName.Field.Focus();
    }
}
