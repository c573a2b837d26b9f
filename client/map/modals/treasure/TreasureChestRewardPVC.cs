/*
 * Keeps a chest's detail until the popup is about to appear, gives it to the view and returns the
 * answer. Setup has to run first, because the view reads the reward options at once.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Asks which reward the player takes from a chest. The answer has the id of the chosen option.</summary>
public class TreasureChestRewardPVC : KelvadiPVCModalBehaviour<TreasureChestRewardPV, (TreasureChestRewardPVC.ETreasureRewardResult, string?)>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TreasureChestRewardPVC));

    public MapTreasurePlatformNodeDetail detail { get; set; } = null!;

    public void Setup(MapTreasurePlatformNodeDetail detail) => this.detail = detail;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Also resets the view's answer, so the wait cannot return one from an earlier showing.
        View!.Initialize(detail);
    }

    /// <summary>
    /// When the wait yields false, the view's result is not read.
    /// </summary>
    public override async FrameTask<(ETreasureRewardResult, string?)> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? (View!.LastResult, View.LastRewardId) : (ETreasureRewardResult.Cancelled, null);

    public enum ETreasureRewardResult
    {
        None = 0,
        Selected = 1,
        Cancelled = 2,
    }
}
