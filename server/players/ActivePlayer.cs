using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using log4net;

namespace Trailvex.Server;

/// <summary>One active player in memory. Calls for the same player are serialised into turns.</summary>
/// <param name="world">The service.</param>
/// <param name="titlePlayerId">The player.</param>
/// <param name="workers">Limits how many players are worked on concurrently.</param>
[SuppressMessage("Design", "CA1001", Justification = "A semaphore whose wait handle is never used holds nothing to release.")]
internal sealed class ActivePlayer(ServerWorld world, string titlePlayerId, SemaphoreSlim workers)
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ActivePlayer));

    private readonly SemaphoreSlim turn = new(1);
    private readonly ConcurrentQueue<PendingUpdate> pending = [];
    private readonly List<PendingUpdate> due = [];
    private readonly SharedServices scope = world.NewScope(world.PlayerRandoms.Next());
    private ServerPlayer? player;
    private DateTimeOffset lastUsed;
    private int followers;

    /// <summary>The player's last committed state, kept while a match follows the player. Read-only.</summary>
    public ServerPlayer? Snapshot { get; private set; }

    public async Task<T> Use<T>(Func<Call, FrameTask<T>> work)
    {
        // The work may wait for the database, so it never runs on the caller's thread: that could be a room's.
        await turn.WaitAsync().ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        try
        {
            await workers.WaitAsync().ConfigureAwait(false);
            try
            {
                lastUsed = world.Now;
                ApplyPending();
                return Take(work);
            }
            finally
            {
                workers.Release();
            }
        }
        finally
        {
            turn.Release();
        }
    }

    /// <summary>Queues work for the next turn, with the caller's current event parameters.</summary>
    public Task Tell(Func<Call, FrameTask> work)
    {
        var item = new PendingUpdate(work, ExecutionContext.Capture()!);
        pending.Enqueue(item);
        return item.Done.Task;
    }

    public Task Follow() => Use(_ =>
    {
        Interlocked.Increment(ref followers);
        return FrameTask<bool>.FromResult(true);
    });

    public void Unfollow() => Interlocked.Decrement(ref followers);

    /// <summary>No call has or awaits its turn, nothing is left to write, and no match follows.</summary>
    public bool IsIdleSince(DateTimeOffset time) => turn.CurrentCount > 0 && lastUsed < time && followers == 0 && pending.IsEmpty && due.Count == 0;

    private T Take<T>(Func<Call, FrameTask<T>> work)
    {
        using var here = SharedScope.Enter(scope);
        try
        {
            player ??= Load();
            using var call = new Call(world, player);
            var result = new TurnFrames(world.Time).Finish(() => work(call));
            call.Save();
            // Read before the commit: after it nothing may fail, or the work would be done again.
            var snapshot = followers == 0 ? null : call.HasChanges ? new ServerPlayer(world, call.Sql, titlePlayerId) : Snapshot ?? Load();
            call.Commit();
            Snapshot = snapshot;
            return result;
        }
        catch
        {
            // The cached player may be half changed: the next turn reloads it from the database.
            player = null;
            throw;
        }
    }

    private ServerPlayer Load() => world.Peek(titlePlayerId);

    private void ApplyPending()
    {
        while (pending.TryDequeue(out var item))
            due.Add(item);
        if (due.Count == 0)
            return;
        try
        {
            Apply(due);
            due.ForEach(item => item.Done.TrySetResult());
        }
        catch (Exception error) when (!Database.IsOutage(error))
        {
            // One update has failed: apply them one by one, so that the others still count.
            while (due.Count > 0)
            {
                ApplyAlone(due[0]);
                due.RemoveAt(0);
            }
        }
        // Only on success: after a database outage the updates stay for the next turn.
        due.Clear();
    }

    private void ApplyAlone(PendingUpdate item)
    {
        try
        {
            Apply([item]);
            item.Done.TrySetResult();
        }
        catch (Exception error) when (!Database.IsOutage(error))
        {
            log.Error("Something that happened to a player in a match could not be credited.", error);
            item.Done.TrySetException(error);
            _ = item.Done.Task.Exception;
        }
    }

    private void Apply(List<PendingUpdate> items) => Take(async call =>
    {
        call.Player.Ledger.Source = "Match";
        foreach (var item in items)
            await item.Run(call, scope);
        return true;
    });

    private sealed record PendingUpdate(Func<Call, FrameTask> Work, ExecutionContext Flow)
    {
        public TaskCompletionSource Done { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public FrameTask Run(Call call, SharedServices scope)
        {
            FrameTask task = default;
            ExecutionContext.Run(Flow, _ =>
            {
                using var here = SharedScope.Enter(scope);
                task = Work(call);
            }, null);
            return task;
        }
    }
}
