/*
 * Runs the milestone popup from its setup to its result. The caller sets the tier, ViewWillAppear
 * draws the badge with hidden buttons, and a delayed step plays the effects and shows the buttons.
 * WaitForModalCompletedOrCancelled then turns the end of the view into a result.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The popup for a score tier that has become claimable. The caller pops it.</summary>
public class EventMilestoneUnlockedPVC : KelvadiPVCModalBehaviour<EventMilestoneUnlockedPV, EventMilestoneUnlockedPVC.EEventMilestoneUnlockedResult>
{
    /// <summary>The tier's zero-based index.</summary>
    public int tier;

    /// <summary>Milliseconds until the confetti and the buttons.</summary>
    internal int vfxDelay = 750;

    private static readonly ILog log = LogManager.GetLogger(nameof(EventMilestoneUnlockedPVC));

    public enum EEventMilestoneUnlockedResult
    {
        None = 0,

        /// <summary>Closed by the player.</summary>
        Pop = 1,
        Cancelled = 2,
    }

    /// <summary>
    /// Call this before the popup appears, since ViewWillAppear reads the tier for the icon and
    /// number.
    /// </summary>
    public void Setup(int tier) => this.tier = tier;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        View!.SetButtonsVisible(false);
        (View.iconImage.Sprite, View.badgeNumber.Text) = (EventsController.GetIconForTier(tier), $"{tier + 1}");
        // Not awaited, so the popup's appearance isn't held up by the delay.
        SetupViewForAnimation(vfxDelay).Forget();
    }

    public async FrameTask SetupViewForAnimation(int ms)
    {
        await FrameTask.Delay(ms, DelayKind.Scaled, DestroyToken);
        // The popup may have begun to close during the delay; then the effects are skipped.
        if (State is PanelViewControllerState.Appearing or PanelViewControllerState.Appeared)
            PlayVfxAndSfxForView();
    }

    public void PlayVfxAndSfxForView()
    {
        View!.confettiAnimator.SetTrigger(View.EmitTrigger);
        WWiseHelper.PostEventWithoutCallback(View.onMilestoneUnlockedSfxEvent);
        View.SetButtonsVisible(true);
    }

    /// <summary>
    /// A wait that ends with false gives Cancelled, whatever the view's LastResult holds.
    /// </summary>
    public override async FrameTask<EEventMilestoneUnlockedResult> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? View!.LastResult : EEventMilestoneUnlockedResult.Cancelled;
}
