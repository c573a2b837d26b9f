using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the modal forms in which a logged-in player edits their account.</summary>
public abstract class AccountFormPV<T> : PanelViewSelfController<T>, IModalPanelView where T : class, IPanelViewController
{
    internal InputFieldWithTitleAndErrorText InputDisplayName = null!;

    /// <summary>Replaces the main stack when the form closes, if <see cref="ShouldReturnToPanel"/> is set.</summary>
    internal PanelTypeAssetReference ReturnToPanel = null!;
    internal bool ShouldReturnToPanel;

    private CancellationToken CurrentCt;

    /// <summary>Completed when the player submits the form, cancelled when they leave it.</summary>
    private FrameTaskSource? sendTcs;

    /// <summary>Whether the player has cancelled the form, or it has been hidden.</summary>
    public bool IsCancelled => sendTcs == null;

    protected abstract InputFieldWithTitleAndErrorText[] Fields { get; }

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
        foreach (var field in Fields)
            field.ResetState(alsoResetInput);
        SetLinkAccountButtonEnabled(false);
    }

    /// <summary>Enables or disables the submit button.</summary>
    public abstract void SetLinkAccountButtonEnabled(bool enabled);

    public void PrepareModalTcs(CancellationToken cancellationToken)
    {
        CurrentCt = cancellationToken;
        sendTcs?.TrySetCanceled();
        var source = sendTcs = new();
        cancellationToken.Register(() => source.TrySetCanceled());
    }

    /// <summary>Starts a new wait for input, so that the player can retry after an error.</summary>
    public void ResetModalView() => PrepareModalTcs(CurrentCt);

    /// <summary>Validates the non-empty fields and shows their errors. True when all fields are filled in and valid.</summary>
    public abstract bool ValidateAllFields();

    /// <summary>Handler for each field's value-changed event.</summary>
    public void ValidateUserInput() => SetLinkAccountButtonEnabled(ValidateAllFields());

    public void CancelThisModal()
    {
        var source = sendTcs;
        sendTcs = null;
        source?.TrySetCanceled();
    }

    /// <summary>Completes when the player submits valid input. Throws <see cref="OperationCanceledException"/> when they leave.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        if (sendTcs is not { IsPending: true })
            PrepareModalTcs(CurrentCt);
        await sendTcs!.Task;
        SetLinkAccountButtonEnabled(false);
        return true;
    }

    protected void Send()
    {
        if (ValidateAllFields())
            sendTcs?.TrySetResult();
    }
}
