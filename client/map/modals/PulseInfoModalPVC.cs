/*
 * Runs the pulse explanation as a modal and returns the answer that its view has stored.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Explains what pulses are.</summary>
public class PulseInfoModalPVC : KelvadiPVCModalBehaviour<PulseInfoModalPV, PulseInfoModalPVC.EPulseInfoModalResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PulseInfoModalPVC));

    /// <summary>There is no data to bind.</summary>
    public void Setup() { }

    /// <summary>
    /// The view is read only after a successful wait; otherwise the answer is Cancelled and View is
    /// not touched.
    /// </summary>
    public override async FrameTask<EPulseInfoModalResult> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? View!.LastResult : EPulseInfoModalResult.Cancelled;

    public enum EPulseInfoModalResult
    {
        None = 0,
        Complete = 1,
        Cancelled = 2,
    }
}
