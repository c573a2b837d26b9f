using Trailvex.Client.Host;
using Trailvex.Client.Services;

namespace Trailvex.Client.Events;

// The routine that samples, updates the goal and decides on an upload every second while the game has the focus.
public partial class StepCounterController
{
    private static readonly TimeSpan sampleInterval = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan uploadInterval = TimeSpan.FromMinutes(10);

    private readonly QuietRenewal upload = new(pause: TimeSpan.FromMinutes(1));

    /// <summary>When the last upload ended or, if there was none since, when the foreground routine started.</summary>
    private DateTimeOffset lastUploadUtc;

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
        await StartGoal(); // another device of the player may have changed it
        if (!HasCloudStepsAlready)
            await SendStepCountsFromCloudProvider();
        lastUploadUtc = Time.UtcNow;
        while (foregroundCoroutineId == myRoutineId)
        {
            StoreSample();
            WriteSteps();
            if ((IsCurrentStepGoalMet(true) && !IsCurrentStepGoalMet(false))
                || stepCountSamples?.Count >= MaxStepCountSamplesSubmittedPerBatch
                || Time.UtcNow - lastUploadUtc >= uploadInterval)
                upload.TryStart(Upload);
            await FrameTask.Delay(sampleInterval, DelayKind.Unscaled, token);
        }
    }

    private async FrameTask<bool> Upload()
    {
        var (scoreBefore, wasGoalMet) = (stepsEventDetail?.Score, IsCurrentStepGoalMet(false));
        if (!await SendCollectedStepCountSamplesToTheServerAsync())
            return false;
        lastUploadUtc = Time.UtcNow;
        if (!wasGoalMet && stepsEventDetail?.Score != scoreBefore)
            await LocalNotificationController.Instance.RescheduleDailyStepReminders(); // they name the progress
        return true;
    }
}
