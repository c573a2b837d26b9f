/*
 * Chooses the reminders for the daily step goal from the day's event and the step data in the data
 * store. Below the goal the player is reminded 12 hours before the event ends and, when close to
 * the goal, also 3 hours before. Once the goal is reached, an unclaimed reward is the only subject
 * left. The texts hold the step numbers of the moment of scheduling, so
 * RescheduleDailyStepReminders must run again for them to follow the player's progress.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using static Trailvex.Client.Services.LocalNotificationController.Notifications;

namespace Trailvex.Client.Services;

// The reminders of the daily step goal.
public partial class LocalNotificationController
{
    /// <summary>The share of the goal from which the player is told that it is close.</summary>
    private const double CloseToStepGoal = 0.75;

    /// <summary>
    /// Serves both as the delay and as the check that the event outlasts it. For an event that ends
    /// at midnight, 21:30 still gives a reminder at 23:30, while 22:00 gives none.
    /// </summary>
    private const int HoursUntilUnclaimedReminder = 2;

    public async FrameTask RescheduleDailyStepReminders()
    {
        CancelDailyStepReminders();
        await ScheduleRelevantDailyStepReminders();
    }

    public async FrameTask ScheduleRelevantDailyStepReminders()
    {
        if (await EventsController.Instance.GetDailyStepsEventAsync(ignoreCache: false) is not { } stepsEvent)
            return;

        // Converted because the delivery times and Now are local.
        var end = ToLocal(stepsEvent.EndTimeUtc);
        // A player who has no stored goal gets the first tier.
        var required = StepCounterController.StepGoalTiers[DataStore.GetOrDefault(DataPaths.StepCountingCurrentGoalIndex, 0)].RequiredSteps;
        var current = DataStore.GetOrDefault(DataPaths.StepCountingDisplaySteps, 0);
        if (current < required)
        {
            if (!StepCounterController.HasActivityPermission())
                return; // nobody knows how many steps the player has made
            ScheduleDailyStepTwelveHoursLeftReminder(end, required, current);
            // For a goal of 8000 steps, 6000 are enough for this second reminder and 5999 are not.
            if (current >= CloseToStepGoal * required)
                ScheduleDailyStepThreeHoursLeftReminder(end, required, current);
        }
        else if (!DataStore.GetOrDefault(DataPaths.StepCountingRewardClaimed, false) && Now.AddHours(HoursUntilUnclaimedReminder) < end)
        {
            var gear = DataStore.GetOrDefault(DataPaths.StepCountingSelectedGear, StepCounterController.DefaultGear);
            ScheduleStepCounterUnclaimedReminder(gear, required, current);
        }
    }

    public void CancelDailyStepReminders() => Cancel(TwelveHoursLeftStepCountReminder, ThreeHoursLeftStepCountReminder, TwoHoursAndStepCountUnclaimedReminder);

    public void ScheduleDailyStepTwelveHoursLeftReminder(DateTime dailyEventEndTime, int stepsRequired, int stepsCurrent)
    {
        var percentage = StepPercentage(stepsRequired, stepsCurrent);
        Schedule(TwelveHoursLeftStepCountReminder, dailyEventEndTime.AddHours(-12), "Finish Your Step Goal!",
            $"You are {percentage}% done with your step goal in Trailvex. Meet your goal and claim your reward before you go to sleep.");
        log.Info("Scheduled 12 hour daily step count reminder progress notification");
    }

    public void ScheduleDailyStepThreeHoursLeftReminder(DateTime dailyEventEndTime, int stepsRequired, int stepsCurrent)
    {
        Schedule(ThreeHoursLeftStepCountReminder, dailyEventEndTime.AddHours(-3), $"You're {StepPercentage(stepsRequired, stepsCurrent)}% there!",
            $"You're so close to your {stepsRequired} step goal! Get a few more steps in today.");
        log.Info("Scheduled 3hour daily step count reminder progress notification");
    }

    /// <summary>
    /// A null gear leaves its name out of the text.
    /// </summary>
    public void ScheduleStepCounterUnclaimedReminder(Gear? gear, int stepsRequired, int stepsCurrent)
    {
        Schedule(TwoHoursAndStepCountUnclaimedReminder, Now.AddHours(HoursUntilUnclaimedReminder), "You have rewards waiting!",
            $"Don't forget to claim your {gear?.DisplayName} Sparks for hitting your step goal!");
        log.Info("Scheduled daily step count unclaimed reminder notification");
    }

    /// <summary>
    /// Multiplying first keeps the fraction, and the long keeps the product from overflowing. It
    /// rounds down, so 7999 of 8000 steps give 99 and not 100. A goal of zero gives 0 instead of a
    /// division by zero.
    /// </summary>
    private static long StepPercentage(int stepsRequired, int stepsCurrent) => stepsRequired == 0 ? 0 : 100L * stepsCurrent / stepsRequired;
}
