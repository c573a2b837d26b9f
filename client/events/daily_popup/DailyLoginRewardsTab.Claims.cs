using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Services;

namespace Trailvex.Client.Events;

// The claim button, which claims for all days that are reached.
public partial class DailyLoginRewardsTab
{
    /// <summary>Otherwise one press claims only the earliest day.</summary>
    internal bool claimAllRewardsAtOnce;

    /// <summary>True once a day's claim has succeeded since the claim button was pressed.</summary>
    private bool isAnyDayPaid;

    /// <summary>A claim of this tab or of one of its days is in progress.</summary>
    public bool Claiming { get; internal set; }

    public void TryClaimDailyRewards()
    {
        LogOperation();
        TryClaimDailyRewardsAsync().Forget();
    }

    /// <summary>Counts the claimable days of the event's latest record and writes their number to the data store.</summary>
    internal void UpdateRewardCount(GameEventDetail eventDetail)
    {
        rewardCount = EventsController.GetClaimableDailyRewardsCount(Events.GetLatestRecord(eventDetail));
        DataStore.Set(DataPaths.daily_ClaimableDailyRewardsCount, rewardCount);
    }

    private async FrameTask TryClaimDailyRewardsAsync()
    {
        if (Claiming || rewardsEvent is not { Tasks: [var t, ..] } eventDetail)
            return;
        (Claiming, isAnyDayPaid) = (true, false);
        try
        {
            await ClaimDailyRewardAsync(eventDetail, t);
        }
        finally
        {
            Claiming = false;
            UpdateRewardCount(rewardsEvent ?? eventDetail);
            if (isAnyDayPaid)
                ClientAnalyticsController.Instance.DailyRewardClaimed(t.Points);
        }
    }

    private async FrameTask ClaimDailyRewardAsync(GameEventDetail eventDetail, GameEventTaskDetail t)
    {
        LogOperation();
        try
        {
            var rewardEntryIds = await EventsController.GetClaimableDailyRewardsNoContextAsync();
            if (rewardEntryIds.Count == 0)
                return;
            view.OnClaimRewards();
            await ClaimAndDisplay(eventDetail, claimAllRewardsAtOnce ? rewardEntryIds : rewardEntryIds[..1], t);
        }
        finally
        {
            if (this.Exists()) // a restart may have destroyed the tab
                await ReloadAfterClaim();
        }
    }

    /// <summary>The claims go on while rewards are displayed; what arrives meanwhile is displayed together afterwards.</summary>
    private async FrameTask ClaimAndDisplay(GameEventDetail eventDetail, List<string> rewardEntryIds, GameEventTaskDetail t)
    {
        var display = FrameTask.CompletedTask;
        ClaimEventRewardsResponse? pending = null;
        foreach (var rewardEntryId in rewardEntryIds)
        {
            var response = await Events.ClaimGameEventRewards(eventDetail.ContextId, rewardEntryId, t.ContextId).WithToken(DestroyToken);
            isAnyDayPaid |= response != null;
            if (pending == null)
                pending = response;
            else
                pending.AddRewards(response);
            if (display.IsCompleted)
                await StartNextDisplay();
        }

        await StartNextDisplay();
        await display;

        async FrameTask StartNextDisplay()
        {
            await display;
            if (pending == null)
                return;

            display = RewardsController.Instance.DisplayRewards(pending);
            pending = null;
            await RewardsController.Instance.Totals.WithToken(DestroyToken); // they must not include the next claim
        }
    }

    private async FrameTask ReloadAfterClaim()
    {
        PlayerController.Instance.RefreshLocalPlayerInventory().Forget();
        if (!canvasGroup.BlocksRaycasts)
            return;
        await Events.GetGameEvents(false).WithToken(DestroyToken);
        if (isShowing) // the player may have chosen another tab during the fetch
            await Show(view);
    }
}
