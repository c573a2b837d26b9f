/*
 * Refreshes the daily badges and then the live event banner whenever ShowGameEvents runs. In
 * between, Update rewrites the banner's time left about once a second, from the event that
 * SetBannerDetails stored in the view. Update does nothing while the screen is hidden.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// Updates the live event banner, and the badges that are shared with other screens.
public partial class FindRunScreenPVC
{
    private float secondsSinceTimeLeft;

    protected override void Update()
    {
        if (!IsVisible)
            return;
        questController.RenewQuietly();
        if (RefreshTimer.Passes(ref secondsSinceTimeLeft, 1))
            View!.ShowTimeLeft();
    }

    protected override async FrameTask ShowGameEvents()
    {
        await ShowBadges();
        await ShowEvent();
    }

    private async FrameTask ShowBadges()
    {
        var dailyEvent = await eventsController.GetDailyTaskGameEventAsync();
        var rewardsEvent = await eventsController.GetDailyLoginRewardsEventAsync();
        // -1 stands for no login rewards event, to tell it apart from an event with 0 rewards to
        // claim.
        DataStore.Set(DataPaths.daily_ClaimableDailyRewardsCount, rewardsEvent == null ? -1 : EventsController.GetClaimableDailyRewardsCount(rewardsEvent));
        QuestBadges.Write(dailyEvent);
    }

    private async FrameTask ShowEvent()
    {
        var suggested = eventsController.GetSuggestedGameEvent();
        if (suggested == null)
            log.Info("No event detail found");
        else
            log.InfoFormat("Event {0} has content: {1}", suggested.Name, suggested.Content != null);
        // An event without content counts as none: the other banner is shown and the method ends
        // below.
        View!.ToggleEventBanner(suggested?.Content != null);
        if (suggested?.Content is not { } content)
            return;

        EventBadge.Refresh(suggested);
        var level = playerController.LocalPlayerLevel;
        // With an unlock level of 5, a player at level 4 is locked out and one at level 5 is not.
        var isLocked = level < content.HackUnlockLevel;
        log.InfoFormat("Player level: {0} {1} {2}", level, isLocked ? " is less than " : "is greater than or equal to", content.HackUnlockLevel);
        await View.SetBannerDetails(suggested, isLocked);
    }
}
