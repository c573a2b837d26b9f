using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Events;

// Registers the stored samples with the backend.
public partial class StepCounterController
{
    /// <summary>Steps are the difference between two samples.</summary>
    private const int MinSamplesPerBatch = 2;

    private static readonly TimeSpan minCloudStepsInterval = TimeSpan.FromMinutes(10);

    /// <summary>The most samples in one request, and the number of samples that starts an upload. At least 2.</summary>
    [Authored] internal int MaxStepCountSamplesSubmittedPerBatch;

    private bool stepsPushInProgress;

    /// <summary>The cloud step source has been asked since the program started.</summary>
    private static bool HasCloudStepsAlready
    {
        get => DataStore.GetOrDefault(nameof(HasCloudStepsAlready), false);
        set => DataStore.Set(nameof(HasCloudStepsAlready), value);
    }

    private bool HasEnoughSamples => stepCountSamples?.Count >= MinSamplesPerBatch;

    /// <summary>Uploads all samples in batches, after any pass that is running. False when a batch fails, which stays in the file.</summary>
    public async FrameTask<bool> SendCollectedStepCountSamplesToTheServerAsync()
    {
        if (!HasEnoughSamples)
        {
            log.Info("Not enough step count samples have been collected. At least 2 samples are needed.");
            return true;
        }

        await BeginStepsPush();
        try
        {
            stepCountSamples?.RemoveSamplesWithInvalidTimestamps();
            while (HasEnoughSamples)
                await SendBatchOfCollectedStepCountSamplesToTheServerAsync();
            return true;
        }
        catch (RequestErrorException e)
        {
            log.Warn("Failed to send collected step count samples to the server. Will try again later.", e);
            return false;
        }
        finally
        {
            stepsPushInProgress = false;
        }
    }

    /// <summary>Asks for the steps that a health service has counted since the last upload. No such service is connected, so nothing is sent.</summary>
    public async FrameTask SendStepCountsFromCloudProvider()
    {
        await BeginStepsPush();
        try
        {
            if (Time.UtcNow.UtcDateTime - PlayerCustomDataController.Instance.LastRegisteredStepCountTimestamp < minCloudStepsInterval)
                return;
            await FrameTask.NextFrame();
            log.InfoFormat(
                "{0} Not enough step count samples were provided by the cloud provider. At least 2 samples are needed. No steps data will be registered.",
                nameof(SendStepCountsFromCloudProvider));
            HasCloudStepsAlready = true;
        }
        finally
        {
            stepsPushInProgress = false;
        }
    }

    /// <summary>The last sample of a batch stays in the file as the first of the next, so that the steps between two batches count.</summary>
    private async FrameTask SendBatchOfCollectedStepCountSamplesToTheServerAsync()
    {
        var samples = stepCountSamples!;
        var batch = samples.GetFirstBatch(MaxStepCountSamplesSubmittedPerBatch);
        if (batch is [var loneSample])
        {
            samples.Remove(loneSample);
            return;
        }

        List<StepCountSample> sent = [.. batch.Select(sample => new StepCountSample(sample))];
        var response = await StepCounterService.Instance.RegisterCollectedStepSamplesAsync(sent);
        if (samples != stepCountSamples)
            return; // the file was closed meanwhile; the backend counts a repeated batch once

        // The last upload before a restart ends after the user data has been dropped.
        if (PlayerCustomDataController.Instance is { CurrentUserData: not null } userData)
            userData.LastRegisteredStepCountTimestamp = sent.Max(sample => sample.Timestamp).UtcDateTime;

        // By identity, not by count: midnight may have removed the batch while the request was in flight.
        HashSet<StepCountSampleSerializable?> registered = [.. batch[..^1]];
        samples.RemoveAll(registered.Contains);
        samples.Flush();
        log.InfoFormat("Successfully sent a batch of {0} step count samples to the server!", batch.Count);
        if (response.GameEventsResponse is { } events)
            EventsController.Instance.UpdateCachedGameEventsAndPlayerVariables(events.GameEvents, events.PlayerVariableValues);
    }

    private async FrameTask BeginStepsPush()
    {
        while (stepsPushInProgress)
            await FrameTask.NextFrame();
        stepsPushInProgress = true;
    }
}
