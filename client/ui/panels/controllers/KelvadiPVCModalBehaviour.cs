namespace Trailvex.Client.UI;

/// <summary>Base of the controllers of modals, which return the player's answer to the caller.</summary>
public abstract class KelvadiPVCModalBehaviour<T1, T2> : KelvadiPVCBehaviour<T1> where T1 : PanelViewBase, IModalPanelView
{
    /// <summary>Waits for the player's answer. Cancelling returns a result too, rather than throwing.</summary>
    public abstract FrameTask<T2> WaitForModalCompletedOrCancelled();

    /// <summary>Pushes the modal on the main stack and waits for the answer. The caller pops it.</summary>
    public async FrameTask<T2> PushModalAndWaitForCompleteOrCancelled()
    {
        await pvcHelper.PushMain(this);
        return await WaitForModalCompletedOrCancelled();
    }

    /// <summary>Runs one caller's set-up, push and wait for the answer. A modal with many callers overrides it to queue them.</summary>
    internal virtual Task<TOutcome> Ask<TOutcome>(Func<Task<TOutcome>> question) => question();

    /// <summary>Waits for the view. False when it was cancelled or hidden, which is logged under the logger's name.</summary>
    private protected async FrameTask<bool> WaitForView(ILog log)
    {
        if (await View!.WaitForModalCompleteOrCancelled())
            return true;
        log.Info($"{log.Logger.Name}.{nameof(WaitForModalCompletedOrCancelled)}: Cancelled modal panel.");
        return false;
    }
}
