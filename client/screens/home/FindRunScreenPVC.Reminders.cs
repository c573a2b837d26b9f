/*
 * Asks for notification permission and brings the local reminders in line with the player's
 * progress. BecomeReady calls both methods each time the home screen appears, so they have to bear
 * repetition: most reminders are cancelled before they are scheduled again.
 */
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// Push notifications and local reminders.
public partial class FindRunScreenPVC
{
    public void RegisterPushNotifications()
    {
        // Without this stored confirmation, neither the local nor the remote permission request is
        // made.
        if (!OskelPlayerPrefs.PushNotificationConfirmation)
            return;

        localNotificationController.RequestPushNotificationsPermission();
        PushNotificationController.Instance.RequestPushNotificationsPermission();
    }

    /// <summary>Reschedules the local reminders from the player's current progress.</summary>
    public async FrameTask ScheduleAllNotifications()
    {
        // Cancelled even when there are no rewards, so a reminder for a reward already collected
        // doesn't remain.
        localNotificationController.CancelQuestRewardReminders();
        if (questController.HasAnyRewards)
            localNotificationController.ScheduleQuestRewardReminders();

        var knowsTheGame = tutorialController.IsCompleted(requiredTutorialToDisplayNormalPopups);
        var isNew = matchmakingController.IsMatchingWithFTUE(out _);
        // Three cases: a new player who hasn't finished the required tutorial is reminded to
        // start, a new player who has gets the 30-day login series afresh, and anyone else loses
        // the post-tutorial reminders.
        if (isNew && !knowsTheGame)
        {
            localNotificationController.ScheduleStartTutorialReminders();
        }
        else if (isNew)
        {
            localNotificationController.Cancel30DayLoginReminders();
            localNotificationController.Schedule30DayLoginReminders();
        }
        else
        {
            localNotificationController.CancelPostStartTutorialReminders();
        }

        localNotificationController.Cancel1WeekLoginReminders();
        localNotificationController.ScheduleWeekLoginReminders();
        await localNotificationController.CancelOutdatedDailyTaskReminders();
        await localNotificationController.RescheduleDailyStepReminders();
        await localNotificationController.RescheduleMapReminders();
    }
}
