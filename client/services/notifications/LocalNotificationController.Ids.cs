/*
 * Numbers the reminders. The number is the id under which a reminder is scheduled and later
 * cancelled, so two reminders with the same number could not be told apart. Logging out cancels
 * the values of this enum, so a new entry is covered there without further code.
 */
namespace Trailvex.Client.Services;

public partial class LocalNotificationController
{
    /// <summary>The reminders' notification ids. Analytics report the numbers, so they must not change.</summary>
    public enum Notifications
    {
        None = 0,
        /// <summary>
        /// Used for the invitation to another mission, 23.5 hours after a run.
        /// </summary>
        CheckGear = 1,
        ReminderMission24 = 2,
        ReminderMission48 = 3,
        ReminderMission = 4,
        ReminderMission4Day = 5,
        QuestReward = 6,
        QuestReward24 = 7,
        DailyTask = 8,
        DailyTaskReward = 9,
        StartTutorial = 10,
        StartTutorial24 = 11,
        StartTutorial48 = 12,
        StartTutorial72 = 13,
        StartTutorial5Day = 14,
        StartOutdoorTutorial = 15,
        StartOutdoorTutorial23 = 16,
        StartOutdoorTutorial47 = 17,
        StartOutdoorTutorial71 = 18,
        Reminder30Day = 19,
        WeekSinceLogin = 20,
        TwelveHoursLeftStepCountReminder = 21,
        ThreeHoursLeftStepCountReminder = 22,
        TwoHoursAndStepCountUnclaimedReminder = 23,
        MapDestroyBarricade = 24,
        MapDestroyStronghold = 25,
        MapClaimTreasure = 26,
        MapMidPathReminder = 27,
        MapInsufficientPulses = 28,
        MapNearExpiration = 29,
        MapFarExpiration = 30,
        MapNewMap = 31,
        ScreenOn = 32,
    }
}
