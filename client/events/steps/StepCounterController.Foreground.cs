using Trailvex.Client.Host;
using Trailvex.Client.Services;

namespace Trailvex.Client.Events;

// The routine that samples, updates the goal and decides on an upload every second while the game has the focus.
public partial class StepCounterController
{
    private static readonly TimeSpan sampleInterval = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan uploadInterval = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan missingEventRetryInterval = TimeSpan.FromSeconds(5);

    /// <summary>The id of the current foreground routine, 0 for none. A routine with another id stops.</summary>
    private int foregroundCoroutineId;

    /// <summary>Replaces a running routine, which ends at its next check.</summary>
    public void StartForegroundRoutine()
    {
        var routineId = foregroundCoroutineId = RandomUtils.NextInt();
        GameMaster.Instance.StartRoutine(token => ForegroundRoutine(routineId, token));
    }

    public void StopForegroundRoutine() => foregroundCoroutineId = 0;

    private async FrameTask ForegroundRoutine(int myRoutineId, CancellationToken token)
    {
        var (detail, tierVariable, gearVariable) = await FrameTask.WhenAll(
            EventsController.Instance.GetDailyStepsEventAsync(false), selectedTierNumberVariable.LoadCached(), selectedGearTypeVariable.LoadCached());
        if (!IsCurrent())
            return;
        stepsEventDetail = detail;
        if (!HasCloudStepsAlready)
            await SendStepCountsFromCloudProvider();

        var hasStartingState = false;
        var (lastStepsSentTimestamp, lastEventRequest) = (Time.UtcNow, Time.UtcNow);
        while (IsCurrent())
        {
            if (!hasStartingState && stepsEventDetail != null)
            {
                WriteStartingGoalState(tierVariable, gearVariable);
                hasStartingState = true;
            }

            StoreSample();
            var isGoalNewlyMet = UpdateGoalProgress();
            if (isGoalNewlyMet || stepCountSamples?.Count >= MaxStepCountSamplesSubmittedPerBatch || Time.UtcNow - lastStepsSentTimestamp >= uploadInterval)
            {
                var stepsBefore = stepsEventDetail?.Score;
                await SendCollectedStepCountSamplesToTheServerAsync();
                lastStepsSentTimestamp = Time.UtcNow;
                if (IsCurrent())
                    await RefreshStepCountGameEventDetails();
                if (IsCurrent() && stepsEventDetail?.Score != stepsBefore && (isGoalNewlyMet || !IsCurrentStepGoalMet(false)))
                    await LocalNotificationController.Instance.RescheduleDailyStepReminders(); // they name the progress
            }
            else if (stepsEventDetail?.EndTimeUtc < Time.UtcNow)
            {
                await RefreshStepCountGameEventDetails();
                lastEventRequest = Time.UtcNow;
            }
            else if (stepsEventDetail == null && Time.UtcNow - lastEventRequest >= missingEventRetryInterval)
            {
                // One day's event ends a second before the next begins. Events fetched in that second are cached without either.
                await RefreshStepCountGameEventDetails(ignoreCache: true);
                lastEventRequest = Time.UtcNow;
            }

            await FrameTask.Delay(sampleInterval, DelayKind.Unscaled, token);
        }

        bool IsCurrent() => foregroundCoroutineId == myRoutineId;
    }
}
