using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the modals in which a player who is logged in changes the account.</summary>
public abstract class AccountFormPV<T> : PanelViewSelfController<T>, IModalPanelView where T : class, IPanelViewController
{
    internal InputFieldWithTitleAndErrorText InputDisplayName = null!;

    /// <summary>Shown at the end instead of the screen below, when it is wanted.</summary>
    internal PanelTypeAssetReference ReturnToPanel = null!;
    internal bool ShouldReturnToPanel;

    private CancellationToken currentCt;

    /// <summary>Settled when the player sends the form off, or leaves.</summary>
    private FrameTaskSource? sendTcs;

    /// <summary>The player has cancelled this showing, or it has been hidden.</summary>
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

    /// <summary>For the button that sends the form off.</summary>
    public abstract void SetLinkAccountButtonEnabled(bool enabled);

    public void PrepareModalTcs(CancellationToken cancellationToken)
    {
        currentCt = cancellationToken;
        sendTcs?.TrySetCanceled();
        var source = sendTcs = new();
        cancellationToken.Register(() => source.TrySetCanceled());
    }

    /// <summary>Lets the player try again.</summary>
    public void ResetModalView() => PrepareModalTcs(currentCt);

    /// <summary>Shows what is wrong with each field that was filled in. True when all are, and well.</summary>
    public abstract bool ValidateAllFields();

    /// <summary>For the change of each field.</summary>
    public void ValidateUserInput() => SetLinkAccountButtonEnabled(ValidateAllFields());

    public void CancelThisModal()
    {
        var source = sendTcs;
        sendTcs = null;
        source?.TrySetCanceled();
    }

    /// <summary>Ends when the player sends valid input off; cancelled when the player leaves.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        if (sendTcs is not { IsPending: true })
            PrepareModalTcs(currentCt);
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
