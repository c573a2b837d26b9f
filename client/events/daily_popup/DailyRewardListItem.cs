/*
 * Draws one login day and runs the claim behind its button. SetData fills the row from the event's
 * records and derives the flags that the colours and the button follow; HandleReward then picks
 * the picture and the counter for the first reward. A press goes through ClaimRewards, which waits
 * until the tab's shared Claiming flag is clear, looks up the row that shows the day by then and
 * lets that row run ClaimOwnDay. SetData has to come before a press, because the claim reads the
 * records stored there.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Services;

namespace Trailvex.Client.Events;

/// <summary>One day of the login calendar with its first reward. A press claims that day.</summary>
public partial class DailyRewardListItem : RewardListItem
{
    private const string DayPrefix = "Day ";
    private const float FutureOpacity = 0.5f;

    private DailyLoginRewardsTab tab = null!;
    private GameEventScoreBasedRewardDetail rewardDetail = null!;
    private GameEventDetail eventDetail = null!;
    private GameEventTaskDetail taskDetail = null!;
    private bool isEven;

    public int DayNumber { get; private set; }

    /// <summary>The player's current login day.</summary>
    public int Today { get; private set; }

    /// <summary>The day is reached, whether or not it is claimed.</summary>
    public bool IsReady { get; private set; }

    public bool IsClaimed { get; private set; }
    public bool IsClaimable => IsReady && !IsClaimed;
    public List<RunReward> RewardList { get; private set; } = [];

    private Color PlainBackgroundColor => isEven ? backgroundColorEven : backgroundColorOdd;

    /// <summary>
    /// The day is the score that the reward requires and today is the task's points, so with 3
    /// points the days 1 to 3 are ready and day 4 is not.
    /// </summary>
    public void SetData(DailyLoginRewardsTab tab, GameEventScoreBasedRewardDetail rewardDetail, GameEventDetail eventDetail, GameEventTaskDetail taskDetail)
    {
        (this.tab, this.rewardDetail, this.eventDetail, this.taskDetail) = (tab, rewardDetail, eventDetail, taskDetail);
        (RewardList, DayNumber, IsClaimed, Today) = (rewardDetail.Rewards ?? [], rewardDetail.ScoreRequiredToClaim, rewardDetail.Claimed, taskDetail.Points);
        (isEven, IsReady) = (DayNumber % 2 == 0, Today >= DayNumber);

        dayNumberLabel.Text = $"{DayPrefix}{DayNumber}";
        backgroundSprite.Color = IsClaimable ? backgroundColorSelected : PlainBackgroundColor;
        // Equality marks the current day alone, whether it is claimed or not.
        highlightBorderGo.SetActive(DayNumber == Today);
        readyBackgroundGo.SetActive(IsClaimed);
        claimButton.Interactable = IsClaimable;
        foreach (var graphic in (Graphic[])[dayNumberLabel, itemCounter, coinCounter, itemSprite, coinSprite])
            graphic.Color = graphic.Color.WithAlpha(IsReady ? 1 : FutureOpacity);

        // Both start hidden because a pooled row may still show its former reward. They stay
        // hidden when the list is empty or the reward is of a kind that HandleReward doesn't
        // match.
        coinContainer.SetActive(false);
        itemContainer.SetActive(false);
        HandleReward(RewardList.FirstOrDefault());
    }

    public void OnClaimButton() => ClaimRewards().Forget();

    private void HandleReward(RunReward? reward)
    {
        // A currency shows its container and amount at once and its icon when loaded. Gear
        // experience and items show theirs only from the load callback, so that no old sprite
        // appears with a new amount.
        switch (reward)
        {
            case CurrencyRunReward { Currency: var currency }:
                WhenLoaded(currency?.IconReference, sprite => coinSprite.Sprite = sprite);
                coinContainer.SetActive(true);
                coinCounter.Text = $"{reward.Quantity}";
                break;
            case PlayerExpRunReward:
                SetupItemCounter(playerExpSprite, reward.Quantity);
                break;
            case GearExpRunReward:
                WhenLoaded(PlayerController.Instance.EquippedGear?.SparksItem?.ImageReference, sprite => SetupItemCounter(sprite, reward.Quantity));
                break;
            case ItemRunReward { Item: { } item }:
                WhenLoaded(item.ImageReference, sprite => SetupItemCounter(sprite, reward.Quantity));
                break;
        }
    }

    private void SetupItemCounter(Sprite sprite, int quantity)
    {
        itemContainer.SetActive(true);
        // A single item shows just its picture; the number appears from 2 upwards.
        itemCounter.SceneObject.SetActive(quantity >= 2);
        itemCounter.Text = $"{quantity}";
        itemSprite.Sprite = sprite;
    }

    private async FrameTask ClaimRewards()
    {
        // The day is copied before the wait, since this pooled row may be given another day in the
        // meantime.
        var (day, list) = (DayNumber, (DailyRewardListHandler)ListHandler);
        while (tab.Claiming)
            await FrameTask.NextFrame(tab.DestroyToken);

        // The claim that was waited for has rebuilt the list: another row may show this day now, perhaps as claimed.
        if (list.GetAllDailyRewardItems().Find(row => row.DayNumber == day) is { IsClaimable: true } current)
            await current.ClaimOwnDay();
    }

    private async FrameTask ClaimOwnDay()
    {
        // These copies keep the claim, the analytics and the reward count on the pressed day even
        // if SetData rebinds the row during an await.
        var (reward, claimedEvent) = (rewardDetail, eventDetail);
        claimButton.Interactable = false;
        tab.Claiming = true;
        try
        {
            var claim = EventsController.Instance.ClaimGameEventRewards(claimedEvent.ContextId, reward.RewardEntryId, taskDetail.ContextId);
            if (await claim.WithToken(tab.DestroyToken) is { } response)
            {
                if (rewardDetail == reward) // the pooled row may show another day by now
                    ShowClaimed();
                await RewardsController.Instance.DisplayRewards(response);
                ClientAnalyticsController.Instance.DailyRewardClaimed(reward.ScoreRequiredToClaim);
            }
        }
        finally
        {
            // Released in a finally block, because a failed or cancelled claim would otherwise
            // leave later presses waiting in ClaimRewards.
            tab.Claiming = false;
        }

        // A null response gets here too, while an exception skips both calls.
        tab.UpdateRewardCount(claimedEvent);
        await tab.Refresh(false);
    }

    /// <summary>
    /// Changes the look ahead of the refresh; IsClaimed keeps its value until the next SetData.
    /// </summary>
    private void ShowClaimed()
    {
        readyBackgroundGo.SetActive(true);
        backgroundSprite.Color = PlainBackgroundColor;
    }
}
