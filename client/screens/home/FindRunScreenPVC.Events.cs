using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Missions;

namespace Trailvex.Client.Screens;

// Updates the live event banner, and the badges that are shared with other screens.
public partial class FindRunScreenPVC
{
    private GameEventDetail? dailyEvent;
    private GameEventDetail? rewardsEvent;

    /// <summary>Null when the banner is hidden.</summary>
    private GameEventDetail? shownEvent;

    private DateTimeOffset bannerIsDue;
    private DateTimeOffset badgesAreDue;

    /// <summary>
    /// Counts down on the banner, and gives it to the next event if this one ends or disappears while the screen is open. Renews the badges when a new day
    /// begins.
    /// </summary>
    protected override void Update()
    {
        if (!IsVisible)
            return;
        if (Time.UtcNow >= badgesAreDue)
        {
            badgesAreDue = Time.UtcNow.AddMinutes(1); // in case the events can't be fetched
            FetchEventsThen(ShowBadges).Forget();
        }

        if (shownEvent == null || Time.UtcNow < bannerIsDue)
            return;
        bannerIsDue = GetNextBannerTime();
        if (shownEvent.EndTimeUtc + EventsController.ClockTolerance <= Time.UtcNow)
            FetchEventsThen(ShowEvent).Forget();
        else
            View!.ShowTimeLeft();
    }

    /// <summary>In a minute, or right after the end of the shown event.</summary>
    private DateTimeOffset GetNextBannerTime()
    {
        var inAMinute = Time.UtcNow.AddMinutes(1);
        return shownEvent?.EndTimeUtc + EventsController.ClockTolerance is { } end && end > Time.UtcNow && end < inAMinute ? end : inAMinute;
    }

    /// <summary>The next midnight (UTC), which counts a login day, or the end of the daily tasks if that comes first.</summary>
    private DateTimeOffset GetNextBadgesTime()
    {
        var midnight = new DateTimeOffset(Time.UtcNow.UtcDateTime.Date.AddDays(1), TimeSpan.Zero);
        var next = dailyEvent?.EndTimeUtc is { } end && end > Time.UtcNow && end < midnight ? end : midnight;
        return next + EventsController.ClockTolerance;
    }

    /// <summary>Shows nothing new while the backend's clock is behind, and only knows events that are over by the phone's.</summary>
    private async FrameTask FetchEventsThen(Func<FrameTask> show)
    {
        if (await eventsController.GetGameEvents() != null && eventsController.CurrentEvents != null && this.Exists() && IsVisible)
            await show();
    }

    private async FrameTask ShowBadges()
    {
        dailyEvent = await eventsController.GetDailyTaskGameEventAsync();
        rewardsEvent = await eventsController.GetDailyLoginRewardsEventAsync();
        DataStore.Set(DataPaths.daily_ClaimableDailyRewardsCount, rewardsEvent == null ? -1 : EventsController.GetClaimableDailyRewardsCount(rewardsEvent));
        QuestBadges.Write(dailyEvent);
        badgesAreDue = GetNextBadgesTime();
    }

    private async FrameTask ShowEvent()
    {
        var suggested = eventsController.GetSuggestedGameEvent();
        if (suggested == null)
            log.Info("No event detail found");
        else
            log.InfoFormat("Event {0} has content: {1}", suggested.Name, suggested.Content != null);
        shownEvent = suggested;
        bannerIsDue = GetNextBannerTime();
        View!.ToggleEventBanner(suggested?.Content != null);
        if (suggested?.Content is not { } content)
            return;

        EventBadge.Refresh(suggested);
        var level = playerController.LocalPlayerLevel;
        var isLocked = level < content.HackUnlockLevel;
        log.InfoFormat("Player level: {0} {1} {2}", level, isLocked ? " is less than " : "is greater than or equal to", content.HackUnlockLevel);
        await View.SetBannerDetails(suggested, isLocked);
    }
}
