/*
 * Schedules reminders at set distances from the moment of the call and cancels them by the same
 * ids. A text is composed when its reminder is scheduled, so the counts and area names in it stay
 * as they were then. Most pairs of methods are independent of each other. The post-mission pair is
 * driven by OnRunEnded, and CancelOutdatedDailyTaskReminders checks the day's event to decide
 * which daily task reminders may stay.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using static Trailvex.Client.Services.LocalNotificationController.Notifications;

namespace Trailvex.Client.Services;

// The reminders that come a fixed time from now.
public partial class LocalNotificationController
{
    /// <summary>
    /// Called at 18:00, this gives one reminder at 19:00 and one at 18:10 the next day. Both are
    /// pending together, so both need cancelling.
    /// </summary>
    public void ScheduleQuestRewardReminders()
    {
        Schedule(QuestReward, Now.AddHours(1), "Operations are waiting!",
            $"Make progress on your {QuestController.Instance.ActiveQuests.Count} active Operation!");
        Schedule(QuestReward24, Now.AddDays(1).AddMinutes(10), "Operations rewards waiting!",
            "Come back to Trailvex to get rewards for the Operations you've completed!");
    }

    public void CancelQuestRewardReminders()
    {
        Cancel(QuestReward, QuestReward24);
        log.Debug("Cancelled quest reward notifications");
    }

    /// <summary>Each of the two names an area, and is left out when there is none.</summary>
    public void SchedulePostMissionReminders()
    {
        var areas = MissionAreasController.Instance;
        // After a run that ends at 18:00 this one comes at 17:30 the next day.
        if (areas.CurrentMissionArea is { } current)
        {
            Schedule(CheckGear, Now.AddHours(23.5), "Try another mission?",
                $"Good job on your {current.Title} mission yesterday, complete another mission to earn more pulses.");
        }

        // Takes the first active area that is neither null nor an FTUEMissionArea; a missing list
        // counts as no area. Despite the 48 in the id the delay is 71 hours: a run that ends on
        // Monday at 18:00 is followed by this on Thursday at 17:00.
        if (areas.ActiveMissionAreas?.Select(entry => entry.MissionArea).FirstOrDefault(area => area is not (null or FTUEMissionArea)) is { } next)
        {
            Schedule(ReminderMission48, Now.AddDays(2).AddHours(23), "Time for another mission?",
                $"Earn a pulse for completing the {next.Title} mission today!");
        }

        log.Info("Scheduled post mission notifications");
    }

    /// <summary>
    /// OnRunEnded calls this before it schedules anew. Without it, a reminder from the previous run
    /// would stay when the new run finds no area to put in its place.
    /// </summary>
    public void CancelPostMissionReminders()
    {
        Cancel(CheckGear, ReminderMission24, ReminderMission48, ReminderMission4Day);
        log.Info("Cancelled post mission notifications");
    }

    /// <summary>
    /// The five are pending at once, from 1 hour to 5 days ahead, and the showing of one doesn't
    /// stop the rest. CancelPostStartTutorialReminders has to name each of them.
    /// </summary>
    public void ScheduleStartTutorialReminders()
    {
        Schedule(StartTutorial, Now.AddHours(1), "Ready to start training?", "Learn what it takes to be a Pathrover in the tutorial mission.");
        Schedule(StartTutorial24, Now.AddHours(24), "Are you a Trailvex?", "The tutorial mission is waiting for you.");
        Schedule(StartTutorial48, Now.AddHours(48), "It's not too late!", "You can start your Trailvex tutorial mission today!");
        Schedule(StartTutorial72, Now.AddHours(72), "Start with Trailvex!", "Your Trailvex Journey begins with the tutorial mission.");
        Schedule(StartTutorial5Day, Now.AddDays(5), "Just 5 minutes!", "The Trailvex Tutorial Mission can be completed with just five minutes outside today!");
        log.Info("Scheduled start tutorial notifications");
    }

    public void CancelPostStartTutorialReminders()
    {
        Cancel(StartTutorial, StartTutorial24, StartTutorial48, StartTutorial72, StartTutorial5Day);
        log.Info("Cancelled start tutorial notifications");
    }

    /// <summary>
    /// The delay runs from the call while the text counts from the start of the journey, so the two
    /// agree only if this is called when the journey starts.
    /// </summary>
    public void Schedule30DayLoginReminders() =>
        Schedule(Reminder30Day, Now.AddDays(30), "One month Trailvex!", "You are 30 days into your Trailvex Journey. Celebrate by completing a mission today!");

    public void Cancel30DayLoginReminders()
    {
        Cancel(Reminder30Day);
        log.Info("Cancelled 30 day login task notifications");
    }

    /// <summary>
    /// Goes by the calendar alone and doesn't look at the current map, unlike MapNewMap, which
    /// follows the map's end.
    /// </summary>
    public void ScheduleWeekLoginReminders() => Schedule(WeekSinceLogin, Now.AddDays(7), "New Map!", "You have a new map to clear on Trailvex!");

    public void Cancel1WeekLoginReminders()
    {
        Cancel(WeekSinceLogin);
        log.Info("Cancelled week long task notifications");
    }

    /// <summary>
    /// The delay of one hour, here and for the rewards, is the span that
    /// CancelOutdatedDailyTaskReminders looks ahead. Change them together.
    /// </summary>
    public void ScheduleDailyTaskProgressReminders()
    {
        Schedule(DailyTask, Now.AddHours(1), "You started daily tasks!", "Rewards are waiting!");
        log.Info("Scheduled daily task reminder progress notifications");
    }

    public void ScheduleDailyTaskRewardReminders()
    {
        Schedule(DailyTaskReward, Now.AddHours(1), "You've got rewards from daily tasks.", "Claim your rewards before they expire at the end of the day!");
        log.Info("Scheduled daily task reminder reward progress notifications");
    }

    /// <summary>Cancels what would no longer be true in an hour: the tasks change once a day, and a reward may have been claimed.</summary>
    public async FrameTask CancelOutdatedDailyTaskReminders()
    {
        var day = await EventsController.Instance.GetDailyTaskGameEventAsync();
        // At 23:10, an event that ends at midnight has less than an hour left, so both reminders
        // go, as they do when there is no event. With more time left, only the reward reminder
        // goes, and only if no completed task is still unclaimed.
        if (day == null || day.EndTimeUtc < Time.UtcNow.AddHours(1))
            CancelDailyTaskReminders();
        else if (!EventsController.IsAnyDailyTaskCompleteButUnclaimed(day))
            Cancel(DailyTaskReward);
    }

    public void CancelDailyTaskReminders()
    {
        Cancel(DailyTask, DailyTaskReward);
        log.Info("Cancelled daily task notifications");
    }

    /// <summary>
    /// One second ahead, so that it shows almost at once while the player is still in the mission.
    /// </summary>
    public void ScheduleScreenOnReminder()
    {
        Schedule(ScreenOn, Now.AddSeconds(1), "Keep your screen on!", "You can only play with the screen on during missions!");
        log.Info("Scheduled screen on reminder notification");
    }
}
