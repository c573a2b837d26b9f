/*
 * Shows one range of ranks with its reward, and claims that reward when the list asks for it.
 * SetupAsync must run first, because the claim checks read the details it stores. The row has no
 * button: the list picks the claimable rows and awaits their ClaimRewards in turn, and the
 * inherited Claim reports back through MarkClaimed and OnClaimStateChanged.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The reward for a range of ranks. Its list has one claim button for all rows.</summary>
public class EventRankBasedRewardListItem : EventRewardListItem, ILayout<EventRankBasedRewardListItem>
{
    internal Label ranksText = null!;

    private GameEventRankBasedRewardDetail rewardDetail = null!;

    public bool IsClaimed => rewardDetail.Claimed;

    public static Element Layout(EventRankBasedRewardListItem v) =>
        Ui.Row(Ui.Text("", Look.Label).As(out v.ranksText).Flex(), v.RewardDisplay(32, Look.Strong).Size(112, 0)).AlignTo(Align.Left).Size(0, 44);

    public FrameTask SetupAsync(GameEventDetail eventDetail, GameEventRankBasedRewardDetail detail, string rewardEntryId, string eventContextId)
    {
        (this.eventDetail, rewardDetail, this.rewardEntryId, this.eventContextId) = (eventDetail, detail, rewardEntryId, eventContextId);
        ranksText.Text = DescribeRanks(detail);
        return ShowFirstReward(detail, waitsForCurrencyIcon: true);
    }

    /// <summary>False without a player, and while the reward is being claimed.</summary>
    public bool IsClaimableFor(GameEventLeaderboardEntryDetail? player) =>
        player != null && !IsBeingClaimed && EventsController.IsRankRewardClaimable(eventDetail, rewardDetail, player);

    /// <summary>Does nothing when the reward is claimed or being claimed.</summary>
    public FrameTask ClaimRewards() => IsClaimed || IsBeingClaimed ? FrameTask.CompletedTask : Claim();

    protected override void MarkClaimed() => rewardDetail.Claimed = true;

    /// <summary>
    /// Lets the list work out its shared button again from all its rows. SetupAsync doesn't call
    /// this, so filling the rows alone leaves the button as it was.
    /// </summary>
    protected override void OnClaimStateChanged() => (ListHandler as EventRankBasedRewardListHandler)?.UpdateButtonState();

    /// <summary>
    /// A missing minimum counts as rank 1, so a maximum of 1 alone gives "Rank 1", and 2 with 10
    /// gives "Ranks 2 to 10". Without a maximum, a minimum of 11 gives "From rank 11".
    /// </summary>
    private static string DescribeRanks(GameEventRankBasedRewardDetail reward)
    {
        var (first, last) = (reward.HasMinimumRankingRequirement ? reward.MinRankingRequirement : 1, reward.MaxRankingRequirement);
        if (!reward.HasMaximumRankingRequirement)
            return reward.HasMinimumRankingRequirement ? $"From rank {first:0}" : "Every rank";
        return first == last ? $"Rank {first:0}" : $"Ranks {first:0} to {last:0}";
    }
}
