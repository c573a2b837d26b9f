/*
 * Schedules and cancels local notifications for the screen and the daily tasks. The public methods
 * choose the id, text and delay, and Schedule builds the notification and gives it to the
 * GameNotificationsManager. That manager is looked up by name on each call and used once it is
 * initialized. Until then, scheduling and cancelling do nothing.
 */
namespace Trailvex.Client.Services;

// The reminders of the run and of the screens after it. Without the player's consent there are none.
public partial class LocalNotificationController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LocalNotificationController));

    /// <summary>
    /// Due after one second, so it appears almost at once when the player leaves the screen.
    /// </summary>
    public void ScheduleScreenOnReminder()
    {
        Schedule(Notifications.ScreenOn, "Keep your screen on!", "You can only play with the screen on during missions!", TimeSpan.FromSeconds(1));
        log.Info("Scheduled screen on reminder notification");
    }

    public void ScheduleDailyTaskProgressReminders()
    {
        Schedule(Notifications.DailyTask, "You started daily tasks!", "Rewards are waiting!", TimeSpan.FromHours(1));
        log.Info("Scheduled daily task reminder progress notifications");
    }

    public void ScheduleDailyTaskRewardReminders()
    {
        Schedule(
            Notifications.DailyTaskReward,
            "You've got rewards from daily tasks.",
            "Claim your rewards before they expire at the end of the day!",
            TimeSpan.FromHours(1));
        log.Info("Scheduled daily task reminder reward progress notifications");
    }

    /// <summary>
    /// Cancels by the same ids that the two daily task methods schedule with. The screen-on
    /// reminder is left alone.
    /// </summary>
    public void CancelDailyTaskReminders()
    {
        CancelNotification((int)Notifications.DailyTask);
        CancelNotification((int)Notifications.DailyTaskReward);
        log.Info("Cancelled daily task notifications");
    }

    /// <summary>
    /// Takes a plain number, so callers cast from Notifications. Without a manager the call has no
    /// effect.
    /// </summary>
    public void CancelNotification(int id) => FindManager()?.CancelNotification(id);

    private static void Schedule(Notifications id, string title, string body, TimeSpan delay)
    {
        // Returns quietly without a manager, so callers needn't check for consent first.
        if (FindManager() is not { } manager)
            return;
        var notification = manager.CreateNotification();
        (notification.Id, notification.Title, notification.Body) = ((int)id, title, body);
        (notification.SmallIcon, notification.LargeIcon) = ("app_icon_small", "app_icon_large");
        (notification.ShouldAutoCancel, notification.Group) = (true, "REMINDERS");
        // The delay counts from the moment of the call: a daily task reminder scheduled at 14:00
        // is due at 15:00.
        notification.DeliveryTime = Time.Now.DateTime + delay;
        manager.ScheduleNotification(notification);
    }

    /// <summary>None until the player has allowed notifications.</summary>
    private static GameNotificationsManager? FindManager() =>
        SceneObject.Find(nameof(GameNotificationsManager))?.GetComponent<GameNotificationsManager>() is { Initialized: true } manager ? manager : null;

    /// <summary>
    /// The numbers are the ids under which the manager knows the notifications. They must stay
    /// distinct, or cancelling one reminder would hit another.
    /// </summary>
    public enum Notifications
    {
        DailyTask = 8,
        DailyTaskReward = 9,
        ScreenOn = 32,
    }
}
