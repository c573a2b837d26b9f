namespace Trailvex.Client.UI;

/// <summary>
/// Base of every modal popup. A control stores the answer in a field of the view and then calls <see cref="OnFinished"/> or
/// <see cref="OnCancelled"/>. Hiding the popup cancels it.
/// </summary>
public abstract class AbstractGenericModalPopupPV<Tpvc, Tpv> : TweenedPanelView, IModalPanelView
    where Tpvc : IPanelViewController
    where Tpv : AbstractGenericModalPopupPV<Tpvc, Tpv>
{
    /// <summary>Completed or cancelled by the player's answer; null while the popup is hidden.</summary>
    protected internal FrameTaskSource? ModalTcs;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        StartShowPopup(cancellationToken);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        var hidden = ModalTcs;
        await base.HideAsync(cancellationToken);
        if (ModalTcs != hidden)
            return; // the popup was shown again during the await
        CancelShowPopupSource();
        OnHidePopup();
    }

    public virtual async FrameTask<bool> WaitForModalCompleteOrCancelled() => ModalTcs is { } source && await source.WaitForResultOrCancel();

    /// <summary>Called after the show animation; override it to fill in the popup.</summary>
    public virtual void OnShowPopup() { }

    public virtual void OnHidePopup() { }
    public virtual void OnFinished() => ModalTcs?.TrySetResult();
    public virtual void OnCancelled() => ModalTcs?.TrySetCanceled();

    public void StartShowPopup(CancellationToken cancellationToken = default)
    {
        PrepareTaskCompletionSource(cancellationToken);
        OnShowPopup();
    }

    /// <summary>Creates the completion source. A pending one is kept, so that its awaiters get the next answer.</summary>
    public void PrepareTaskCompletionSource(CancellationToken cancellationToken = default)
    {
        if (ModalTcs is { IsPending: true })
            return;
        ModalTcs = new();
        CancelWith(ModalTcs, cancellationToken).Forget();
    }

    public void CancelShowPopupSource()
    {
        ModalTcs?.TrySetCanceled();
        ModalTcs = null;
    }

    private static async FrameTask CancelWith(FrameTaskSource source, CancellationToken token)
    {
        using (token.Register(() => source.TrySetCanceled()))
            await source.Task;
    }
}
