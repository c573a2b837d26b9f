using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

/// <summary>Queues the client's analytics events and pushes them to the backend in batches.</summary>
public partial class ClientAnalyticsController : GameController<ClientAnalyticsController>, IBootstrapController, IUpdatableController, IDisposableController
{
    public const int PlayFabMaxAllowedTelemetryBatchSize = 200;

    private const string EventNamespace = "custom";

    private static readonly ILog log = LogManager.GetLogger(nameof(ClientAnalyticsController));

    private static readonly (string Contains, string Label)[] operatingSystemLabels =
        [("Windows", "Windows"), ("Mac", "Mac"), ("Linux", "Linux"), ("Android", "Android"), ("iPad", "iOS"), ("iPhone", "iOS")];

    [Authored] private List<PanelStackSystemAssetReferenece> stacksToEmitEvents = [];
    [Authored] private int maxTelemetryBatchSize = PlayFabMaxAllowedTelemetryBatchSize;
    [Authored] private int maxEventPushAttemptsBeforeGiveUp = 10;
    [Authored] private InspectorTimeSpan maximumTimeBetweenTelemetryPushes = new();

    /// <summary>Older events are dropped when their push gives up.</summary>
    [Authored] private InspectorTimeSpan maximumEventAge = new();

    [Authored] private InspectorTimeSpan retryDelayOnUnexpectedError = new();
    [Authored] private InspectorTimeSpan amountOfTimeBetweenActiveStatusEvents = new();
    [Authored] private int secondsToWaitBetweenRunStatusUpdates = 5;

    /// <summary>Adds each event's payload to its log line.</summary>
    [Authored] private bool verboseLogging;

    private readonly Queue<EventContents> eventQueue = [];
    private readonly Timer batchTimer = new(startOnCtor: true);
    private float maxBatchTimeSeconds;

    /// <summary>The title player id under which the queued events were logged.</summary>
    private string? queueOwnerId;

    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(BootstrappingOperationPhase.Regular, LoadAndListenToStacks, nameof(LoadAndListenToStacks), 1, allowFailure: true),
        new(BootstrappingOperationPhase.Regular, SubscribeToExternalActions, nameof(SubscribeToExternalActions), allowFailure: true),
        new(BootstrappingOperationPhase.Regular, InitializeClientSampleFileCache, nameof(InitializeClientSampleFileCache), allowFailure: true),
        new(
            BootstrappingOperationPhase.Last,
            () =>
            {
                SendPlayerOnlineStatusEventIfEnoughTimePassedSinceLastEventAsync().Forget(); // matches can't connect before the start has ended
                return Task.CompletedTask;
            },
            "Send Initial Online Status Event",
            allowFailure: true),
    ];

    /// <summary>Starts a push when a batch is full or its events have waited long enough.</summary>
    public void Update()
    {
        try
        {
            if (eventQueue.Count == 0 || EventPushIsStillInProgress)
                return;

            if (eventQueue.Count >= maxTelemetryBatchSize || batchTimer.Time >= maxBatchTimeSeconds)
                Flush();
            else
                batchTimer.Tick();
        }
        catch (Exception e)
        {
            log.Error("Failed to check whether analytics events are due.", e);
        }
    }

    /// <summary>Pushes what is queued. Never throws: a restart that fails here would quit the game.</summary>
    public async FrameTask Dispose()
    {
        StopListeningToStacks();
        UnsubscribeFromExternalActions();
        SetAsideEventsOfFormerPlayer();

        // A window is closed without losing the focus first, and the pushes below may fail.
        TrySaveUnsentEvents();
        if (EventPushIsStillInProgress)
            return;

        while (eventQueue.Count > 0 && BackendClient.Session != null)
            await LogTelemetryBatch(requeueOnFatalError: false);
    }

    /// <summary>Queues an event. It leaves with the next batch, or at once after <see cref="Flush"/>.</summary>
    public void LogEvent(string eventName, Func<Dictionary<string, object?>> bodyCreator)
    {
        SetAsideEventsOfFormerPlayer();
        Enqueue(eventName, bodyCreator);
    }

    public static EventContents CreateEvent(string eventName, Func<Dictionary<string, object?>> bodyCreator)
    {
        var body = bodyCreator();
        AddGenericParameters(body);
        var payload = BaseJsonObject.ToJson(body);
        return new() { EventNamespace = EventNamespace, Name = eventName, PayloadJSON = payload, OriginalTimestamp = Time.UtcNow.UtcDateTime };
    }

    public static void AddGenericParameters(Dictionary<string, object?> body)
    {
        body["ClientApplicationVersion"] = Device.App.Version;
        body["ClientOperatingSystem"] = GetCleanOperatingSystemLabel();
    }

    public static string GetCleanOperatingSystemLabel() =>
        Array.Find(operatingSystemLabels, system => Device.Phone.Os?.Contains(system.Contains, StringComparison.Ordinal) == true).Label ?? "Other";

    private void Enqueue(string eventName, Func<Dictionary<string, object?>> bodyCreator)
    {
        var contents = CreateEvent(eventName, bodyCreator);
        log.Info($"{nameof(LogEvent)}: logging event {eventName}{(verboseLogging ? $" ({contents.PayloadJSON})" : "")}");
        if (!HasFocus && cachedAnalyticsSamples != null)
            CreateAndAddClientSampleFromEventContents(contents, cachedAnalyticsSamples);
        eventQueue.Enqueue(contents);
    }

    /// <summary>Events are pushed only in their own player's session. After a logout that player's file keeps them until the next login.</summary>
    private void SetAsideEventsOfFormerPlayer()
    {
        if (queueOwnerId == TitlePlayerId)
            return;

        TrySaveUnsentEvents();
        queueOwnerId = TitlePlayerId;
        eventQueue.Clear();
        eventsBeingPushed.Clear();
        eventsInFile.Clear();
        cachedAnalyticsSamples = null;
    }
}
