/*
 * Shows one score tier with its reward and lets the player claim it from the row itself.
 * SetupAsync stores the entry and the caller's verdict on whether it is claimable, then draws the
 * state and the first reward. A press goes through ClaimRewards to the inherited Claim, which
 * calls MarkClaimed on success and OnClaimStateChanged around the request. Rows are pooled, so
 * whatever depends on the entry has to be set again in SetupAsync.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The reward of one score tier, with its own claim button.</summary>
public class EventScoreBasedRewardListItem : EventRewardListItem, ILayout<EventScoreBasedRewardListItem>
{
    internal Image bg = null!;
    internal Image badge = null!;
    internal Label badgeNumber = null!;
    internal Button claimButton = null!;
    internal SceneObject claimedCheckmark = null!;
    internal SceneObject claimableBlip = null!;
    internal Image[] frameImages = [];

    private bool claimable;
    private GameEventScoreBasedRewardDetail rewardDetail = null!;

    public static Element Layout(EventScoreBasedRewardListItem v)
    {
        // The background lies 3 inside this frame on all sides, which leaves a border in the
        // tier's colour. Its corners are 19, the frame's 22 less 3, so the curves stay parallel.
        var frame = Ui.Image().Set(image => image.Corners = 22).Fill();
        v.frameImages = [frame.Component];
        return Ui.Layer(
            frame,
            Ui.Image().As(out v.bg).Set(image => image.Corners = 19).Fill(3, 3, 3, 3),
            Ui.Row(
                Ui.Layer(Ui.Text("", Look.Heading.At(Align.Center)).As(out v.badgeNumber).Fill()).To<Image>().As(out v.badge).Size(52, 52),
                v.RewardDisplay(48, Look.Heading).Flex(),
                ClaimControl.Layout(v.OnClaimButton, out v.claimButton, out v.claimableBlip, out v.claimedCheckmark)
            ).AlignTo(Align.Left).Padding(18, 0).Gap(24).Fill()
        ).Size(0, 96);
    }

    /// <param name="tier">From 0.</param>
    public FrameTask SetupAsync(
        GameEventDetail eventDetail, GameEventScoreBasedRewardDetail detail, string rewardEntryId, bool claimable, int tier, string eventContextId)
    {
        (this.eventDetail, this.eventContextId, this.rewardEntryId) = (eventDetail, eventContextId, rewardEntryId);
        (rewardDetail, this.claimable) = (detail, claimable);
        (badgeNumber.Text, badge.Sprite) = ($"{tier + 1}", EventsController.GetIconForTier(tier));
        foreach (var frame in frameImages)
            frame.Color = EventsController.GetColorForTier(detail);
        // Needs the fields assigned above: the entry's ids decide whether a claim is still under
        // way, and the button then stays disabled after a rebuild.
        OnClaimStateChanged();
        return ShowFirstReward(detail, waitsForCurrencyIcon: false);
    }

    public void OnClaimButton() => ClaimRewards().Forget();

    /// <summary>Does nothing when the tier is not reached, claimed, or being claimed.</summary>
    public FrameTask ClaimRewards() => claimable && !IsBeingClaimed ? Claim() : FrameTask.CompletedTask;

    /// <summary>
    /// Clearing claimable together with setting Claimed keeps ClaimRewards from sending a second
    /// claim once the pending one has ended.
    /// </summary>
    protected override void MarkClaimed()
    {
        (rewardDetail.Claimed, claimable) = (true, false);
        (ListHandler as EventScoreBasedRewardListHandler)?.RewardClaimed?.Invoke();
    }

    /// <summary>
    /// While a claim runs, the button is visible but disabled and the blip stays on. Success swaps
    /// the button for the checkmark and hides the blip. After a failure claimable is still true, so
    /// the button can be pressed again.
    /// </summary>
    protected override void OnClaimStateChanged()
    {
        bg.Color = rewardDetail.Claimed ? EventsController.GetAltColorForTier(rewardDetail) : Palette.Card;
        claimedCheckmark.SetActive(rewardDetail.Claimed);
        claimButton.SceneObject.SetActive(!rewardDetail.Claimed);
        claimButton.Interactable = claimable && !IsBeingClaimed;
        claimableBlip.SetActive(claimable);
    }
}
