namespace Trailvex.Client.UI;

/// <summary>
/// Base of every popup that the player answers. A control writes the answer into a field of the view and then calls
/// <see cref="OnFinished"/> or <see cref="OnCancelled"/>; a popup that is taken away counts as cancelled.
/// </summary>
public abstract class AbstractGenericModalPopupPV<Tpvc, Tpv> : TweenedPanelView, IModalPanelView
    where Tpvc : IPanelViewController
    where Tpv : AbstractGenericModalPopupPV<Tpvc, Tpv>
{
    /// <summary>Settled by the answer to the present showing.</summary>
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
            return; // a new showing has begun meanwhile
        CancelShowPopupSource();
        OnHidePopup();
    }

    public virtual async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        if (ModalTcs is not { } source)
            return false;
        try
        {
            await source.Task;
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    /// <summary>The popup stands: fill it.</summary>
    public virtual void OnShowPopup() { }

    public virtual void OnHidePopup() { }
    public virtual void OnFinished() => ModalTcs?.TrySetResult();
    public virtual void OnCancelled() => ModalTcs?.TrySetCanceled();

    public void StartShowPopup(CancellationToken cancellationToken = default)
    {
        PrepareTaskCompletionSource(cancellationToken);
        OnShowPopup();
    }

    /// <summary>Whoever still waits for an answer gets the one to the new showing.</summary>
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
