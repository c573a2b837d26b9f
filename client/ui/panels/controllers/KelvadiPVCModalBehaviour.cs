namespace Trailvex.Client.UI;

/// <summary>Base of the controllers that ask the player something and hand the answer to whoever opened them.</summary>
public abstract class KelvadiPVCModalBehaviour<T1, T2> : KelvadiPVCBehaviour<T1> where T1 : PanelViewBase, IModalPanelView
{
    /// <summary>The answer; a cancelled modal has one of its own for that.</summary>
    public abstract FrameTask<T2> WaitForModalCompletedOrCancelled();

    /// <summary>Pushes itself on the main stack, and stays there.</summary>
    public async FrameTask<T2> PushModalAndWaitForCompleteOrCancelled()
    {
        await pvcHelper.PushMain(this);
        return await WaitForModalCompletedOrCancelled();
    }

    /// <summary>Runs one caller's set-up, push and wait for the answer. A modal with many callers overrides it to serve them in turn.</summary>
    internal virtual Task<TOutcome> Ask<TOutcome>(Func<Task<TOutcome>> question) => question();
}
