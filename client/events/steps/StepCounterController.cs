using System.Diagnostics.CodeAnalysis;
using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Events;

/// <summary>Samples the phone's step counter into a file, registers the samples with the backend and keeps the day's goal in the data store.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The host calls the asynchronous Dispose of IDisposableController, which closes the file.")]
public partial class StepCounterController : GameController<StepCounterController>, IBootstrapController, IDisposableController
{
    private const int NoBackgroundTask = -1;
    private const int BackgroundPeriodMs = 60_000;

    private static readonly ILog log = LogManager.GetLogger(nameof(StepCounterController));

    /// <summary>The current player's file; null while nothing is counted.</summary>
    private StepCountSamplesList? stepCountSamples;

    private int activeBackgroundTaskId = NoBackgroundTask;

    /// <summary>The latest cumulative count of the phone's counter; 0 until its first report.</summary>
    public int CurrentSteps { get; private set; }

    public static string StepsFilePath() => StepsFilePath(DataStore.Get<string>(AuthenticationManagementController.DataStoreTitlePlayerIdPath));

    /// <exception cref="ArgumentException">The id is empty or holds anything but letters, digits, "-" and "_".</exception>
    public static string StepsFilePath(string? titleUserId)
    {
        if (string.IsNullOrEmpty(titleUserId) || !titleUserId.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_'))
            throw new ArgumentException($"The player id \"{titleUserId}\" cannot be part of a file name.", nameof(titleUserId));
        return Path.Combine(Device.App.DataPath, $"steps_{titleUserId}.kvg");
    }

    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(BootstrappingOperationPhase.Initalizers, LoadCachedAssetReferences, nameof(LoadCachedAssetReferences), 1, false),
        new(BootstrappingOperationPhase.Last, BeginStepCounting, nameof(BeginStepCounting), false),
    ];

    public FrameTask LoadCachedAssetReferences() => FrameTask.WhenAll([defaultGearAssetRef.LoadCached(), .. stepGoalTiers.Select(tier => tier.Load())]);

    /// <summary>Opens the file of the player who is logged in, and starts sampling if the game has the permission.</summary>
    public void BeginStepCounting()
    {
        EnableStepSensor();
        CloseSampleFile();
        stepCountSamples = new(StepsFilePath());
        stepsPushInProgress = false;
        StartGoal().Forget();
        GameMaster.onApplicationFocus += ApplicationFocusChanged;
        ApplicationFocusChanged(true);
        StopListeningToSensor();
        NativeStepTrackingController.Instance?.OnStepCountReceived += OnStepCountReceivedHandler;
    }

    /// <summary>With the focus a sample is taken every second, without it every minute.</summary>
    public void ApplicationFocusChanged(bool hasFocus)
    {
        if (!HasActivityPermission())
        {
            log.Info("We do not have the activity permission. Cannot run step counting routine.");
            return;
        }

        StopBackgroundTask();
        stepCountSamples?.Flush();
        if (hasFocus)
        {
            EnableStepSensor(); // the permission may have been granted on the settings page
            StartForegroundRoutine();
        }
        else
        {
            StopForegroundRoutine();
            activeBackgroundTaskId = Device.Background.Start(BackgroundPeriodMs, StoreSample, StoreSample);
        }
    }

    public void OnStepCountReceivedHandler(int steps) => CurrentSteps = steps;

    /// <summary>Appends the current count to the file, unless it is 0 or unchanged.</summary>
    /// <param name="taskId">The calling background task; not used.</param>
    public void StoreSample(int taskId = NoBackgroundTask)
    {
        if (stepCountSamples is not { } samples)
            return;
        if (CurrentSteps == 0)
        {
            log.Debug("Current step count is 0. Skipping this sample.");
            return;
        }

        if (samples is [.., { } last] && last.stepCount == CurrentSteps)
        {
            log.Debug("Step count from sensor has not changed at all. Skipping this sample.");
            return;
        }

        samples.Add(new() { stepCount = CurrentSteps, timestamp = Time.UtcNow.ToUnixTimeSeconds() });
        log.DebugFormat("Store Step Counting Sample, total steps: {0}, Sample list count: {1}", CurrentSteps, samples.Count);
    }

    /// <summary>Stops counting, uploads what is left while there is a session, and closes the file.</summary>
    public async FrameTask Dispose()
    {
        StopListeningToSensor();
        if (stepCountSamples == null)
            return;
        StopSampling();
        try
        {
            stepCountSamples.Flush(); // a quitting game does not wait for the upload's retries
            await defaultGearAssetRef.ReleaseCached();
            if (AuthenticationManagementController.Login != null)
                await SendCollectedStepCountSamplesToTheServerAsync();
        }
        catch (OperationCanceledException)
        {
            log.Info("The session has ended during the last upload. Its samples stay in the file.");
        }
        finally
        {
            ResetGoalState();
            CloseSampleFile();
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopSampling();
        stepsEventDetail = null;
        CloseSampleFile();
    }

    private void StopListeningToSensor() => NativeStepTrackingController.Instance?.OnStepCountReceived -= OnStepCountReceivedHandler;

    private void StopSampling()
    {
        GameMaster.onApplicationFocus -= ApplicationFocusChanged;
        if (EventsController.InstanceExists)
            EventsController.Instance.OnUpdatedGameEventsCache -= OnGameEventsUpdated;
        StopForegroundRoutine();
        StopBackgroundTask();
    }

    private void StopBackgroundTask()
    {
        if (activeBackgroundTaskId < 0)
            return;
        try
        {
            Device.Background.Stop(activeBackgroundTaskId);
        }
        catch (Exception e)
        {
            log.Debug("The background task could not be stopped; it has probably ended already.", e);
        }

        activeBackgroundTaskId = NoBackgroundTask;
    }

    private void CloseSampleFile()
    {
        var samples = stepCountSamples;
        stepCountSamples = null;
        samples?.Dispose();
    }
}
