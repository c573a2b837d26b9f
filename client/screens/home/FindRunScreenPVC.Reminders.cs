using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// What reaches the player while the game is closed.
public partial class FindRunScreenPVC
{
    public void RegisterPushNotifications()
    {
        if (!OskelPlayerPrefs.PushNotificationConfirmation)
            return;

        localNotificationController.RequestPushNotificationsPermission();
        PushNotificationController.Instance.RequestPushNotificationsPermission();
    }

    /// <summary>Plans all reminders anew, from where the player stands now.</summary>
    public async FrameTask ScheduleAllNotifications()
    {
        localNotificationController.CancelQuestRewardReminders();
        if (questController.HasAnyRewards)
            localNotificationController.ScheduleQuestRewardReminders();

        var knowsTheGame = tutorialController.IsCompleted(requiredTutorialToDisplayNormalPopups);
        var isNew = matchmakingController.IsMatchingWithFTUE(out _);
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
        localNotificationController.CancelDailyStepReminders();
        await localNotificationController.ScheduleRelevantDailyStepReminders();
        localNotificationController.CancelMapReminders();
        await localNotificationController.ScheduleMapReminders();
    }
}
