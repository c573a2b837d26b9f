/*
 * Sends coordinates and step counts to the match server through a background routine. A sample
 * starts the routine if none is registered in runningRoutine. The routine first has the server set
 * up its tracker if that is needed, then waits for unsent samples, sends them as one batch and
 * repeats until an error stops it. Cancelling goes through cancellationSource, which also marks
 * the tracker as initialized while it is not null. Samples that a stopped routine leaves in the
 * queue wait for the next start.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;

namespace Trailvex.Client.Run;

// The exchange with the match server: sets up its tracker, then sends the new samples in batches.
[SuppressMessage("Design", "CA1001", Justification = "The token source is disposed when the communication stops.")]
public partial class ClientNetworkedMotionTracker
{
    private const string Routine = nameof(AsyncCommunicationRoutine);

    private CancellationTokenSource? cancellationSource;

    /// <summary>The source of the routine that is running: one that was cancelled may end after its successor has begun.</summary>
    private CancellationTokenSource? runningRoutine;

    /// <summary>
    /// Cleared once the server's answer has been stored, so a failed set-up is tried again by the
    /// next routine.
    /// </summary>
    private bool needsServerInit;
    private Func<bool>? unsentDataExists;

    public bool IsInitialized => cancellationSource != null;

    private Func<bool> UnsentMotionTrackingDataExistsPredicate =>
        unsentDataExists ??= () => unsentCoordinates.Count > 0 || unsentStepCounts.Count > 0;

    public void CancelMotionTrackerExecution()
    {
        try
        {
            // Cancel runs the callbacks registered on the token and passes on what they throw; the
            // catch makes sure that the source is still disposed and cleared.
            cancellationSource?.Cancel();
        }
        catch (Exception e)
        {
            log.Error("Error occurred while trying to cancel previous motion tracker executions.", e);
        }
        cancellationSource?.Dispose();
        cancellationSource = null;
    }

    /// <summary>Gives up the answer that a lost connection owes. The next sample starts a new routine, which sends as soon as the connection is back.</summary>
    private void OnConnectionHealthChanged(ServerConnectionHealth before, ServerConnectionHealth now)
    {
        if (now != ServerConnectionHealth.Unhealthy || !IsInitialized)
            return;
        // A fresh source goes in at once, because null would mean not initialized and the next
        // sample would throw. Clearing runningRoutine lets that sample start a routine without
        // waiting for the cancelled one to wind down.
        CancelMotionTrackerExecution();
        (cancellationSource, runningRoutine) = (new(), null);
    }

    private void StartupServerCommunicationRoutineIfNotStarted()
    {
        if (runningRoutine != null)
            return;
        if (cancellationSource == null)
            throw new UnhandledGameStateException(
                "Cannot report GPS coordinate when motion tracker has not been initialized. Call the Initialize() method first!");
        AsyncCommunicationRoutine(cancellationSource).Forget();
    }

    private async FrameTask AsyncCommunicationRoutine(CancellationTokenSource source)
    {
        log.Info($"{Routine} Routine is starting.");
        // Taken before the first await, since source.Token throws once the source has been
        // disposed, while this token can still tell that it was cancelled.
        var token = source.Token;
        runningRoutine = source;
        try
        {
            if (await IsServerReady(token))
                await SendUpdates(token);
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            log.Info($"{Routine} Routine has stopped.");
        }
        finally
        {
            // If routine A was cancelled and B has begun, the field holds B's source. A must leave
            // it, or the next sample would start a third routine beside B.
            if (runningRoutine == source)
                runningRoutine = null;
        }
    }

    private async FrameTask<bool> IsServerReady(CancellationToken token)
    {
        if (!needsServerInit)
        {
            log.Info($"{Routine} The remote server motion tracker has been previous initialized. Skipping for now.");
            return true;
        }

        log.Info($"{Routine} The remote server motion tracker has not been initialized yet.");
        var isReady = await TryServerInitializeMotionTrackerAsync(token);
        log.Info(isReady
            ? $"{Routine} Successfully initialized the remote motion tracker."
            : $"{Routine} An attempt will be made later to initialize the remote motion tracker.");
        return isReady;
    }

    private async FrameTask SendUpdates(CancellationToken token)
    {
        do
        {
            token.ThrowIfCancellationRequested();
            await WaitForUnsentMotionTrackerDataToExistAsync(token);
        }
        while (await TrySendMotionTrackingUpdatesToServerAsync(token));
        log.Warn($"{Routine} Routine stopped due to an issue that is preventing it from continuing. See other warning logs for details.");
    }

    private FrameTask WaitForUnsentMotionTrackerDataToExistAsync(CancellationToken token)
    {
        log.Debug($"{Routine} Waiting for new motion tracking data to be ready to send.");
        return FrameTask.WaitUntil(UnsentMotionTrackingDataExistsPredicate, token);
    }

    private async FrameTask<bool> TryServerInitializeMotionTrackerAsync(CancellationToken token)
    {
        var run = ActiveRunController.Instance;
        // A locally simulated run, or none, has no remote tracker to set up. False ends the
        // routine, and the samples stay queued.
        if (!run.IsInRun || run.IsRunLocallySimulated)
            return false;

        try
        {
            var answer = await Ask<MotionTrackerInitializeResult>(new MotionTrackerInitializeCommand(generalConfig, gpsConfig, accelerometerConfig), token);
            serverInitResult = answer;
            RunPaceChanged?.Invoke(RunPace.Stopped);
            // The variables hold minutes per kilometre: a normal speed of 12 km/h is stored as 5.
            normalPaceGraphVar.Value = answer.NormalSpeed.TotalMinutesPerKilometer;
            slowPaceGraphVar.Value = answer.SlowSpeed.TotalMinutesPerKilometer;
            fastPaceGraphVar.Value = answer.FastSpeed.TotalMinutesPerKilometer;
            needsServerInit = false;
            return true;
        }
        catch (RequestErrorException e)
        {
            log.Warn($"{Routine} Got error while attempting to init remote motion tracker: {e.ErrorCode} {e.Message}");
            return false;
        }
    }

    /// <summary>
    /// Returns whether sending can continue. Samples stay queued until the server has answered, since a dead connection swallows them. It counts none twice.
    /// </summary>
    private async FrameTask<bool> TrySendMotionTrackingUpdatesToServerAsync(CancellationToken token)
    {
        var clockOffset = DownstreamController.Instance.ClockOffset;
        // The command gets its own lists, so samples that come in while the server is busy join
        // the queue behind this batch.
        var command = new MotionTrackerUpdateCommand([.. unsentCoordinates.Select(clockOffset.Apply)], [.. unsentStepCounts.Select(clockOffset.Apply)]);
        try
        {
            var answer = await Ask<MotionTrackerUpdateResult>(command, token);
            // Dequeued before the event, so a listener that throws cannot make the batch go out
            // twice.
            Dequeue(command);
            var previous = lastServerUpdate.CurrentRunPace;
            lastServerUpdate = answer;
            if (answer.CurrentRunPace != previous)
                RunPaceChanged?.Invoke(answer.CurrentRunPace);
            return true;
        }
        catch (RequestErrorException e)
        {
            // A late error must not touch the queue after a cancel, because a successor may
            // already be sending from it.
            token.ThrowIfCancellationRequested();
            // After a timeout the batch stays for another try. Other errors drop it, so that a
            // refused batch is not sent over and over.
            if (e.ErrorCode != PlayFabErrorCode.CloudScriptExecutionTimeLimitExceeded)
                Dequeue(command);
            return await CanGoOnAfter(e, token);
        }
    }

    private void Dequeue(MotionTrackerUpdateCommand update)
    {
        // Taken off the front by count: with 3 sent and 2 added meanwhile, the 2 remain. This
        // relies on new samples being appended.
        unsentCoordinates.RemoveRange(0, update.GpsCoordinates.Count);
        unsentStepCounts.RemoveRange(0, update.StepCounts.Count);
    }

    private static async FrameTask<T> Ask<T>(BaseServerCommand command, CancellationToken token) where T : class
    {
        var answer = await DownstreamController.Instance.SendAndWaitForResponse<T>(command, token);
        // The answer may arrive after a cancel; throwing here keeps the callers from using it.
        token.ThrowIfCancellationRequested();
        // Null becomes an error with a code, so it runs through the same handling as a refusal by
        // the server.
        return answer ?? throw new RequestErrorException(command.GetType().Name, PlayFabErrorCode.UnknownError, "The server has answered nothing.");
    }

    private async FrameTask<bool> CanGoOnAfter(RequestErrorException error, CancellationToken token)
    {
        // True lets SendUpdates go on with the next batch; false ends the routine until a sample
        // starts another.
        switch (error.ErrorCode)
        {
            case PlayFabErrorCode.PlayerNotInGame:
                log.Warn($"{Routine} Player is not currently set up in a game on the server. The routine will stop for now.");
                return false;
            case PlayFabErrorCode.EventSinkNotFound:
                log.Warn($"{Routine} Server reported that the remote motion tracker needs to be initialized. An attempt will be made to initialize it.");
                return await TryServerInitializeMotionTrackerAsync(token);
            case PlayFabErrorCode.CloudScriptExecutionTimeLimitExceeded:
                log.Info($"{Routine} Timed out while attempting to send message to server. Will try again soon.");
                return false;
            default:
                log.Error($"{Routine} Unexpected error from server while updating motion tracker: {error.ErrorCode} {error.Message}");
                return true;
        }
    }
}
