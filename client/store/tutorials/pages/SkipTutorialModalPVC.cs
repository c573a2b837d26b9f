/*
 * Turns the view's stored answer into the modal's result, and counts a wait that ends without
 * completion as a cancel.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Asks whether to skip the rest of a tutorial.</summary>
public class SkipTutorialModalPVC : KelvadiPVCModalBehaviour<SkipTutorialModalPV, SkipTutorialModalPVC.ESkipTutorialModalResults>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SkipTutorialModalPVC));

    public void Setup() => View?.Setup();

    public override async FrameTask<ESkipTutorialModalResults> WaitForModalCompletedOrCancelled()
    {
        // Taken before the wait, so the answer is read from the view that was shown, whatever View
        // holds by then.
        var view = View!;
        return await WaitForView(log) ? view.LastResult : ESkipTutorialModalResults.Cancelled;
    }

    public enum ESkipTutorialModalResults
    {
        None = 0,
        SkipTutorial = 1,
        Cancelled = 2,
    }
}
