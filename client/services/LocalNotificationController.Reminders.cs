namespace Trailvex.Client.Services;

// The groups of reminders. There are none yet, so there is nothing to allow, to schedule or to cancel.
public partial class LocalNotificationController
{
    public bool HasAcceptedPermissions() => true;
    public void RequestPushNotificationsPermission() { }

    public void ScheduleQuestRewardReminders() { }
    public void CancelQuestRewardReminders() { }
    public void ScheduleStartTutorialReminders() { }
    public void CancelPostStartTutorialReminders() { }
    public void Schedule30DayLoginReminders() { }
    public void Cancel30DayLoginReminders() { }
    public void ScheduleWeekLoginReminders() { }
    public void Cancel1WeekLoginReminders() { }
    public FrameTask ScheduleRelevantDailyStepReminders() => FrameTask.CompletedTask;
    public void CancelDailyStepReminders() { }
    public FrameTask ScheduleMapReminders() => FrameTask.CompletedTask;
    public void CancelMapReminders() { }
}
