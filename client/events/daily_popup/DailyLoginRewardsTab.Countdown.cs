using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

// Counts down to the end of the calendar, and refreshes it when a day or the whole calendar is over.
public partial class DailyLoginRewardsTab
{
    private static readonly TimeSpan expiredRefreshInterval = TimeSpan.FromSeconds(5);

    internal Label nextRewardsInLabel = null!;

    /// <summary>In hours.</summary>
    internal int dailyLoginRewardsTimezoneOffset;

    /// <summary>The event variable that holds the end of the calendar.</summary>
    internal GameEventVariableDefinitionAssetReference endTimeVariableAddress = null!;

    private bool forceRefresh;

    /// <summary>The id of the current refresh routine, 0 for none. A routine with another id stops.</summary>
    private int currentRoutineId;

    private Routine? refreshRoutine;

    /// <summary>Makes the countdown refresh the calendar within a second.</summary>
    public void ForceRefresh()
    {
        LogOperation();
        forceRefresh = true;
    }

    /// <summary>The routine also ends when the popup closes, as every routine of an object that is deactivated.</summary>
    private void StartRefreshRoutine()
    {
        StopRefreshRoutineIfRunning();
        if (!SceneObject.ActiveInHierarchy)
            return;
        var routineId = currentRoutineId = RandomUtils.NextInt();
        refreshRoutine = StartRoutine(token => EventRefreshRoutine(routineId, token));
    }

    private void StopRefreshRoutineIfRunning()
    {
        StopRoutine(refreshRoutine);
        (refreshRoutine, currentRoutineId) = (null, 0);
    }

    private async FrameTask EventRefreshRoutine(int myRoutineId, CancellationToken token)
    {
        var endTimeVariable = await endTimeVariableAddress.LoadCached().WithToken(token);
        var timeLeft = await WaitForTimeLeft();
        do
        {
            var shown = timeLeft > TimeSpan.Zero ? timeLeft : TimeSpan.Zero;
            nextRewardsInLabel.Text = shown.ToDaysHoursMinutes();
            await FrameTask.NextFrame(token); // the loop below doesn't wait when the seconds are 0
            for (var second = 0; second < timeLeft.Seconds && !forceRefresh; second++)
                await FrameTask.Delay(1000, token: token);

            var newTimeLeft = await WaitForTimeLeft();
            if (GetRefreshReason(timeLeft, newTimeLeft) is { } reason)
            {
                log.Info(reason);
                await TryDailyRefresh();
                if (GetTimeLeft(endTimeVariable) <= TimeSpan.Zero)
                    await FrameTask.Delay(expiredRefreshInterval, token: token);
            }

            timeLeft = newTimeLeft;
            forceRefresh = false;
        }
        while (currentRoutineId == myRoutineId);

        async FrameTask<TimeSpan> WaitForTimeLeft()
        {
            TimeSpan? left;
            while ((left = GetTimeLeft(endTimeVariable)) == null)
                await FrameTask.NextFrame(token);
            return left.Value;
        }
    }

    /// <summary>Null without an event, or when the event has no end time.</summary>
    private TimeSpan? GetTimeLeft(GameEventVariableDefinition endTimeVariable) =>
        rewardsEvent?.VariablesData.IntegerValues.ContainsKey(endTimeVariable.Id) == true
            ? EventsController.GetVariableDateTimeOfEvent(rewardsEvent, endTimeVariable, TimeSpan.FromHours(-dailyLoginRewardsTimezoneOffset))
            : null;

    /// <summary>Null when no refresh is due.</summary>
    private string? GetRefreshReason(TimeSpan oldTimeLeft, TimeSpan newTimeLeft)
    {
        if (forceRefresh)
            return "Force-refreshing the daily login event.";
        if (newTimeLeft <= TimeSpan.Zero)
            return "Refreshing the daily login event because the current login rewards list has expired.";
        return newTimeLeft.Days != oldTimeLeft.Days
            ? "Refreshing the daily login event because it is a new day so there should be a new claimable reward now."
            : null;
    }

    private async FrameTask TryDailyRefresh()
    {
        try
        {
            await Refresh(true);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error("Error while attempting to refresh the daily rewards event!", e);
        }
    }
}
