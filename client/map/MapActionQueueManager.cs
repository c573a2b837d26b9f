/*
 * Buffers map actions and hands them to PathroverMapController in order. The Enqueue methods only
 * add to the queue unless told to flush, while a background loop, started by Initialize and ended
 * by TerminateFlushRoutine or Dispose, flushes after each period or sooner when enough actions
 * wait. Both ways meet in FlushActionsAsync, which takes its turn and sends batch after batch
 * until the queue is empty. Each answer is handled before the next batch leaves.
 */
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>Collects the player's map actions and sends them in batches: periodically, when a batch is full, or when a caller flushes.</summary>
public class MapActionQueueManager : IClientMapActionQueueManager
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MapActionQueueManager));

    private readonly ConcurrentQueue<MapAction> actions = new();

    /// <summary>One flush at a time, so that a claim can't overtake the pulses that earn it, nor an old response replace a newer map.</summary>
    private readonly TurnQueue flushes = new();

    private TimeSpan timeBetweenFlushes;
    private int maxActionsPerFlush;
    private int flushWaitFraction;
    /// <summary>
    /// The source of the running loop, or null when none runs.
    /// </summary>
    private CancellationTokenSource? CurrentFlushCts;
    /// <summary>
    /// Serves as a mark that a loop has been started. It stays set after TerminateFlushRoutine and
    /// is reset by Dispose.
    /// </summary>
    private FrameTask? flushTask;

    /// <param name="actions">The largest batch, and the queue length that starts a flush early.</param>
    /// <param name="waitFraction">How often in a period the queue length is checked.</param>
    public void Initialize(TimeSpan timespan, int actions, int waitFraction)
    {
        // With a batch size of 0, SendNextBatch would take nothing off the queue and the loop in
        // FlushActionsAsync would never end. The parameter hides the queue field of the same name
        // here.
        ArgumentOutOfRangeException.ThrowIfLessThan(actions, 1);
        // The period is divided by this value, so it can't be 0.
        ArgumentOutOfRangeException.ThrowIfLessThan(waitFraction, 1);
        if (flushTask != null)
            TerminateFlushRoutine();
        log.Info($"{nameof(Initialize)}: TS: {timespan}");
        (timeBetweenFlushes, maxActionsPerFlush, flushWaitFraction) = (timespan, actions, waitFraction);
        StartFlushRoutine();
    }

    public void StartFlushRoutine()
    {
        log.Debug(nameof(StartFlushRoutine));
        var routine = FlushRoutineAsync();
        flushTask = routine;
        // Hands over the loop that is already running. Calling FlushRoutineAsync in the lambda
        // would start a second one, which cancels the first.
        GameMaster.Instance.StartRoutine(_ => routine);
    }

    /// <summary>
    /// Stops the waiting between flushes, not a flush under way: FlushActionsAsync takes no token,
    /// so a batch that has been sent is still answered and handled.
    /// </summary>
    public void TerminateFlushRoutine()
    {
        if (CurrentFlushCts is not { } source)
            return;
        log.Info(nameof(TerminateFlushRoutine));
        source.Cancel();
    }

    /// <summary>Actions that are still queued are never sent.</summary>
    public async FrameTask Dispose()
    {
        log.Debug(nameof(Dispose));
        TerminateFlushRoutine();
        flushTask = null;
        actions.Clear();
        await FrameTask.NextFrame();
    }

    public FrameTask EnqueueSelectTreasure(string treasureNodeElementId, string rewardOptionId, bool flush) =>
        Enqueue(new SelectTreasureMapAction(treasureNodeElementId, rewardOptionId), treasureNodeElementId, flush);

    public FrameTask EnqueueSetPath(string pathElementId, bool flush) => Enqueue(new SetPathMapAction(pathElementId), pathElementId, flush);

    public FrameTask EnqueueUpdateLastSeenState(string pathElementId, bool flush) =>
        Enqueue(new UpdateLastSeenStateMapAction(pathElementId), pathElementId, flush);

    /// <summary>
    /// The action takes the milestone's id first and the path's second, the reverse of the
    /// parameters here. Both are strings, so the compiler wouldn't notice a swap.
    /// </summary>
    public FrameTask EnqueueCollectMilestone(string pathElementId, string collectableMilestoneElementId, bool flush) =>
        Enqueue(new CollectMilestoneRewardMapAction(collectableMilestoneElementId, pathElementId), collectableMilestoneElementId, flush);

    public FrameTask EnqueueClaimClearNode(string clearedNodeElementId, bool flush) =>
        Enqueue(new ClaimClearedNodeRewardsMapAction(clearedNodeElementId), clearedNodeElementId, flush);

    public FrameTask EnqueueUseItem(string mapElementId, string itemInstanceId, bool flush) =>
        Enqueue(new UseItemMapAction(mapElementId, itemInstanceId), mapElementId, flush);

    public FrameTask EnqueueClaimAdReward(string mapElementId, bool flush) => Enqueue(new ClaimAdRewardMapAction(mapElementId), mapElementId, flush);

    /// <summary>
    /// The caller doesn't wait, yet the flush counts as manual and covers the screen.
    /// </summary>
    public void FlushActions() => FlushActionsAsync(automatic: false).Forget();

    /// <summary>Ends when every action queued so far has been answered and the answers are handled. A batch that fails is dropped.</summary>
    /// <param name="automatic">Nobody waits for it, so it doesn't cover the screen.</param>
    public async FrameTask FlushActionsAsync(bool automatic)
    {
        log.Debug($"{nameof(FlushActionsAsync)} flushing actions to map. Source: {(automatic ? "AUTO" : "MANUAL")}, Num Actions: {actions.Count}");
        var flush = flushes.Run(async () =>
        {
            // Looks at the queue anew after each answer, so actions added meanwhile go out too.
            // With a limit of 10, 25 actions leave as 10, 10 and 5. A flush that waited its turn
            // may find nothing left, because the one before has sent its actions.
            while (!actions.IsEmpty)
                await SendNextBatch();
            return true;
        });
        await (automatic ? flush : PVCHelper.Instance.CoverUntil(flush));
    }

    public FrameTask ApplyActionsToCurrentMapResponseHandler(ApplyActionsToCurrentMapResponse response) =>
        PathroverMapController.Instance.ApplyActionsToCurrentMapResponseHandler(response);

    /// <summary>
    /// The compiler fills in the name of the calling Enqueue method for the log, so callers leave
    /// the last argument out.
    /// </summary>
    private FrameTask Enqueue(MapAction action, string loggedId, bool flush, [CallerMemberName] string operation = "")
    {
        log.Info($"{operation} : T: {action.Type} , UID:  {loggedId}");
        actions.Enqueue(action);
        return flush ? FlushActionsAsync(automatic: false) : FrameTask.CompletedTask;
    }

    private async FrameTask SendNextBatch()
    {
        var batch = new Queue<MapAction>();
        // The size is tested first, since TryDequeue removes what it returns: in the other order,
        // a full batch would cost the next action.
        while (batch.Count < maxActionsPerFlush && actions.TryDequeue(out var action))
            batch.Enqueue(action);
        try
        {
            if (await PathroverMapController.Instance.ApplyActionsToCurrentMap(batch) is { } response)
                await ApplyActionsToCurrentMapResponseHandler(response);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error(e);
        }
    }

    private async FrameTask FlushRoutineAsync()
    {
        log.Debug(nameof(FlushRoutineAsync));
        // Must come before the new source is stored, or the loop would cancel itself.
        TerminateFlushRoutine();
        using var source = new CancellationTokenSource();
        CurrentFlushCts = source;
        try
        {
            await MaintainCurrentFlushAsync(source.Token);
            log.Info("Flush terminated.");
        }
        finally
        {
            // A cancelled loop may end after its successor has begun, and must not clear the
            // successor's source. Its own is cleared because it is disposed next, and cancelling a
            // disposed source throws.
            if (CurrentFlushCts == source)
                CurrentFlushCts = null;
        }
    }

    private async FrameTask MaintainCurrentFlushAsync(CancellationToken token)
    {
        try
        {
            while (!token.IsCancellationRequested)
            {
                if (!actions.IsEmpty)
                    log.Info($"{nameof(MaintainCurrentFlushAsync)}: Num Actions: {actions.Count}");
                var start = Time.UtcNow;
                // Waits in short steps, so that a full queue is noticed before the period ends.
                // With 5 seconds and a fraction of 5, the length is checked every second.
                while (Time.UtcNow - start < timeBetweenFlushes && actions.Count < maxActionsPerFlush)
                    await FrameTask.Delay(timeBetweenFlushes / flushWaitFraction, token: token);
                await FlushActionsAsync(automatic: true);
            }
        }
        catch (OperationCanceledException)
        {
            log.Info($"{nameof(MaintainCurrentFlushAsync)} was cancelled");
        }
    }
}
