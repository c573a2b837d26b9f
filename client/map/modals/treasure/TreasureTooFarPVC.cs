/*
 * Fills the modal with a distance and rewards once its view has appeared, and ends with the view's
 * LastResult, or with Cancelled if WaitForView gives false.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Shows what waits in a chest that the player hasn't reached.</summary>
public class TreasureTooFarPVC : KelvadiPVCModalBehaviour<TreasureTooFarPV, TreasureTooFarPVC.ETreasureTooFarModalResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TreasureTooFarPVC));

    private Action? setupAction;

    /// <summary>
    /// Only stores the call, so it must come before ViewDidAppear runs it.
    /// </summary>
    public void Setup(DistanceValue distance, List<RunReward> rewards) => setupAction = () => View!.Setup(distance, rewards);

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        setupAction?.Invoke();
    }

    public override async FrameTask<ETreasureTooFarModalResult> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? View!.LastResult : ETreasureTooFarModalResult.Cancelled;

    public enum ETreasureTooFarModalResult
    {
        None = 0,
        Cancelled = 2,
    }
}
