/*
 * Schedules the reminders about the current map from its cached details, the time it has left and
 * the player's pulses. RescheduleMapReminders cancels the old ones first, then
 * ScheduleMapReminders picks the new ones and hands each to a small method that holds its text.
 * Those methods take local times, so times derived from the map's end go through ToLocal, while
 * those based on Now are used as they are.
 */
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using static Trailvex.Client.Services.LocalNotificationController.Notifications;

namespace Trailvex.Client.Services;

// The reminders of the map.
public partial class LocalNotificationController
{
    public async FrameTask RescheduleMapReminders()
    {
        // The branches of ScheduleMapReminders use different ids, so a reminder from an earlier
        // choice would stay pending beside the new one if it weren't cancelled here.
        CancelMapReminders();
        await ScheduleMapReminders();
    }

    /// <summary>Always announces the next map. Before that comes one reminder: of the map's end when it is near, else of the player's next step.</summary>
    public async FrameTask ScheduleMapReminders()
    {
        if (PathroverMapController.Instance.CachedMapDetail is not { } map)
            return;

        var player = PlayerController.Instance;
        var pulses = player.CountOfAllItem(await player.PulseItem.LoadCached());
        // Scheduled before the checks on the time left, because those can end the method. A map
        // that ends at 10:00 is followed by this reminder at 14:00.
        ScheduleNewMapReminder(ToLocal(map.EndTime.AddHours(4)));

        var timeLeft = map.EndTime - Time.UtcNow;
        // Also true for a map that has already ended, since the time left is then negative.
        if (timeLeft < TimeSpan.FromHours(1))
            return;

        // Halfway to the end: with 10 hours left the reminder comes in 5. The one-day warning
        // below needs a time limit of at least 3 whole days and less than 2 days left, so with 40
        // hours left it comes in 16. If TheMap is null, that comparison is false and the next step
        // is chosen instead.
        if (timeLeft < TimeSpan.FromHours(12))
            ScheduleMapNearExpirationReminder(ToLocal(Time.UtcNow + timeLeft / 2));
        else if (map.TheMap?.TimeLimit.Days > 2 && timeLeft < TimeSpan.FromDays(2))
            ScheduleMapFarExpirationReminder(ToLocal(map.EndTime.AddDays(-1)));
        else
            ScheduleNextStepReminder(map.Player?.CurrentMapElement, pulses, Now.AddHours(4));
    }

    /// <summary>
    /// A reminder added to this file needs its id in this list too, or it survives a reschedule.
    /// </summary>
    public void CancelMapReminders()
    {
        Cancel(
            MapDestroyBarricade, MapDestroyStronghold, MapClaimTreasure, MapMidPathReminder,
            MapInsufficientPulses, MapNearExpiration, MapFarExpiration, MapNewMap);
        log.Info("Cancelled map notifications");
    }

    /// <summary>
    /// The text claims that the pulses suffice, so the caller must have compared them with the
    /// barricade's health.
    /// </summary>
    public void ScheduleMapDestroyBarricadeReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapDestroyBarricade, scheduleTime, "Knock it down!", "You have enough pulses to destroy the barricade!");

    public void ScheduleMapDestroyStrongholdReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapDestroyStronghold, scheduleTime, "Victory is at hand!", "Defeat the stronghold to clear the map and send the Raiders Running!");

    public void ScheduleMapClaimTreasureReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapClaimTreasure, scheduleTime, "Treasure, you say?", "Log in to claim your treasure from the treasure chest!");

    public void ScheduleMapMidPathReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapMidPathReminder, scheduleTime, "Keep it up!", "Play a mission to move forward on the map!");

    public void ScheduleMapInsufficientPulsesReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapInsufficientPulses, scheduleTime, "Need more pulses?", "Complete missions to earn pulses; you can also buy them from the store!");

    public void ScheduleMapNearExpirationReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapNearExpiration, scheduleTime, "The Raiders are rebuilding!", "Take out the Stronghold soon or we'll be forced to retreat!");

    /// <summary>
    /// The text fits only a time one day before the map's end.
    /// </summary>
    public void ScheduleMapFarExpirationReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapFarExpiration, scheduleTime, "One Day Left!", "Take out the Stronghold before this time tomorrow!");

    public void ScheduleNewMapReminder(DateTime scheduleTime) =>
        ScheduleForMap(MapNewMap, scheduleTime, "Let’s get back out there!", "Let’s hit the ground running with this week’s map challenge!");

    /// <summary>
    /// Picks at most one reminder by what the player stands on. A null element, a treasure that
    /// can't be claimed and other unlisted kinds get none.
    /// </summary>
    private void ScheduleNextStepReminder(MapElementDetail? element, int pulses, DateTime scheduleTime)
    {
        switch (element)
        {
            // Comes first so that a cleared obstacle isn't measured against the player's pulses
            // below. Without a path onward there is nothing to suggest.
            case MapObstaclePlatformNodeDetail { Cleared: true } cleared: // the player stands there until the next run
                if (cleared.PathsFrom.Count > 0)
                    ScheduleMapMidPathReminder(scheduleTime);
                break;
            // Exactly enough is enough: with a health of 5, 5 pulses lead here and 4 to the
            // reminder about missing pulses.
            case MapBarricadeObstaclePlatformNodeDetail barricade when pulses >= barricade.Health:
                ScheduleMapDestroyBarricadeReminder(scheduleTime);
                break;
            case MapStrongholdObstaclePlatformNodeDetail stronghold when pulses >= stronghold.Health:
                ScheduleMapDestroyStrongholdReminder(scheduleTime);
                break;
            // Reached only when the two pulse checks above have failed, so it needs no condition
            // of its own.
            case MapBarricadeObstaclePlatformNodeDetail or MapStrongholdObstaclePlatformNodeDetail:
                ScheduleMapInsufficientPulsesReminder(scheduleTime);
                break;
            case MapTreasurePlatformNodeDetail { CanClaimReward: true }:
                ScheduleMapClaimTreasureReminder(scheduleTime);
                break;
            case PlatformConnectionDetail:
                ScheduleMapMidPathReminder(scheduleTime);
                break;
        }
    }

    /// <summary>
    /// The log line records the request; without consent Schedule leaves nothing pending.
    /// </summary>
    private void ScheduleForMap(Notifications id, DateTime scheduleTime, string title, string body)
    {
        Schedule(id, scheduleTime, title, body);
        log.Info($"Scheduled {id} notification");
    }
}
