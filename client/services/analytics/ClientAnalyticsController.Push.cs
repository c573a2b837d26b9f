/*
 * Takes events off the queue in batches, sends them with retries, and then strikes them from the
 * cache file or puts the recent ones back. Flush and FlushAsync wait for the newest push and start
 * LogTelemetryBatch, which relies on TakeBatch and PushWithRetries. While a batch is on its way it
 * sits in eventsBeingPushed, where a save to the file can still find it. The session is noted at
 * the start and compared again after waiting, so that a batch isn't requeued once that session is
 * over.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

// Pushing batches to the backend, and the online status that follows them.
public partial class ClientAnalyticsController
{
    /// <summary>The batches of all running pushes.</summary>
    private readonly List<EventContents> eventsBeingPushed = [];

    /// <summary>
    /// FlushAsync stores its push here. LogTelemetryBatch doesn't do so itself, so a direct call to
    /// it isn't seen by a later flush.
    /// </summary>
    private FrameTask lastEventPushTask;
    private DateTimeOffset lastActivityEventTimestamp = DateTimeOffset.MinValue;

    public bool EventPushIsStillInProgress => !lastEventPushTask.IsCompleted;

    public void Flush() => FlushAsync(resetTimer: true).Forget();

    /// <summary>Pushes one batch once the newest push has ended.</summary>
    public async FrameTask FlushAsync(bool resetTimer)
    {
        // The flush that started that push reports its failure.
        await lastEventPushTask.AsTask().ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        // The task is stored before it is awaited, so a flush that comes in meanwhile waits for
        // this one. Two flushes waiting for the same push both go on when it ends, each with a
        // batch of its own.
        await (lastEventPushTask = LogTelemetryBatch(requeueOnFatalError: true));
        if (resetTimer)
            batchTimer.Reset();
    }

    /// <summary>Pushes one batch from the head of the queue, with retries. Does nothing without a session.</summary>
    /// <param name="requeueOnFatalError">When all attempts fail, the batch's recent events go back into the queue.</param>
    public async FrameTask LogTelemetryBatch(bool requeueOnFatalError)
    {
        SetAsideEventsOfFormerPlayer();
        if (BackendClient.Session is not { } session)
            return;

        var batch = TakeBatch();
        if (batch.Count == 0)
            return;

        // There is no await between taking the batch and this line, so a save that runs during the
        // push finds each event either here or in the queue.
        eventsBeingPushed.AddRange(batch);
        var (attempts, error) = await PushWithRetries(batch, session);
        eventsBeingPushed.RemoveAll(batch.Contains);
        // Done even when the session has changed, because the backend has the events and a copy
        // left in the file would be sent again.
        if (error == null)
            RemoveFromCacheFile(batch);
        // After a cancellation or a change of session nothing goes back into the queue, which may
        // belong to another player by now.
        if (error is OperationCanceledException || session != BackendClient.Session)
            return;

        // Reached after a success and also when all attempts have failed; the method's own
        // interval limits how often a status really goes out.
        SendPlayerOnlineStatusEventIfEnoughTimePassedSinceLastEventAsync().Forget();
        if (error == null)
            return;

        var outcome = requeueOnFatalError ? "Requeuing events for future attempt." : "Dropping these events.";
        log.Error($"Error occurred while sending telemetry events to PlayFab. {outcome} Attempt={attempts} BatchSize={batch.Count}", error);
        if (requeueOnFatalError)
            RequeueRecentEvents(batch);
    }

    public async FrameTask SendPlayerOnlineStatusEventIfEnoughTimePassedSinceLastEventAsync()
    {
        if (Time.UtcNow - lastActivityEventTimestamp < amountOfTimeBetweenActiveStatusEvents.GetTimeSpan())
            return;

        // Set before the await so that a second call during the sending is turned away, and set
        // again at the end so that the interval counts from there. This holds after a failure too:
        // the next try comes with the first call after the interval.
        lastActivityEventTimestamp = Time.UtcNow;
        try
        {
            EventContents status = new() { EventNamespace = "custom.player.activity", Name = "report_active_status", PayloadJSON = "{}" };
            await ClientAnalyticsService.Instance.SendEvents(new() { Events = [status] });
        }
        catch (Exception)
        {
            log.Warn($"{nameof(SendPlayerOnlineStatusEventIfEnoughTimePassedSinceLastEventAsync)} Exception occurred while attempting to send "
                + "online status event. Will try again in a minute.");
        }

        lastActivityEventTimestamp = Time.UtcNow;
    }

    private List<EventContents> TakeBatch()
    {
        List<EventContents> batch = [];
        // With a maximum of 3 and five queued events, the first three are taken and two stay.
        while (batch.Count < maxTelemetryBatchSize && eventQueue.TryDequeue(out var next))
            batch.Add(next);
        // Brings the samples in memory in line with what still waits. The file isn't written here
        // and keeps the batch until its push succeeds.
        if (cachedAnalyticsSamples != null)
            OverwriteClientSamplesFromEventQueue(eventQueue, cachedAnalyticsSamples);
        return batch;
    }

    /// <summary>Stops early when the session ends. The error is null when the backend has taken the batch.</summary>
    private async FrameTask<(int Attempts, Exception? Error)> PushWithRetries(List<EventContents> batch, BackendSession session)
    {
        var request = new WriteEventsRequest { Events = batch };
        for (var attempt = 1; ; attempt++)
        {
            var figures = $"Attempt={attempt} BatchSize={batch.Count}";
            log.Info($"Attempting to push telemetry events to PlayFab. {figures}");
            try
            {
                await ClientAnalyticsService.Instance.SendTelemetryBatchAsync(request);
                log.Info($"Successfully pushed telemetry events to PlayFab. {figures}");
                return (attempt, null);
            }
            catch (Exception e)
            {
                if (e is not OperationCanceledException)
                    await WaitAfterFailedAttempt(e, figures);
                // The session is checked after the wait, as it may have ended meanwhile. Attempts
                // count from 1, so with a maximum of 3 the third failure returns 3 and its error.
                if (e is OperationCanceledException || session != BackendClient.Session || attempt >= maxEventPushAttemptsBeforeGiveUp)
                    return (attempt, e);
            }
        }
    }

    private FrameTask WaitAfterFailedAttempt(Exception error, string figures)
    {
        // A positive wait named by the backend takes precedence. A missing or zero value falls
        // through to the authored delay.
        if (error is RequestErrorException { Error.RetryAfterSeconds: > 0 and var seconds })
        {
            log.Warn($"PlayFab is throttling our telemetry events. Waiting {seconds} seconds before retrying. {figures}");
            return FrameTask.Delay(TimeSpan.FromSeconds(seconds));
        }

        var delay = retryDelayOnUnexpectedError.GetTimeSpan();
        log.Error(
            $"Unexpected error occurred while sending telemetry events to PlayFab. Will retry again in ~{(int)delay.TotalSeconds} seconds. {figures}", error);
        return FrameTask.Delay(delay);
    }

    private void RequeueRecentEvents(List<EventContents> batch)
    {
        // Age counts from when the event was logged, not from the failed push. With a maximum age
        // of one hour at 12:00, an event from 11:00 is kept and one from 10:59 is dropped. An
        // event without a timestamp is dropped too, since comparing null gives false.
        var cutoff = Time.UtcNow.UtcDateTime - maximumEventAge.GetTimeSpan();
        // The events return at the tail, behind those logged during the push, so the queue isn't
        // strictly in order of time.
        foreach (var recent in batch.Where(contents => contents.OriginalTimestamp >= cutoff))
            eventQueue.Enqueue(recent);
    }
}
