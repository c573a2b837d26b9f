using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using log4net;

namespace Trailvex.Server;

/// <summary>Holds each active player once in memory, and lets one call at a time work on them.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A semaphore whose wait handle is never used holds nothing to release.")]
public sealed class PlayerStore(ServerWorld world)
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerStore));

    private static readonly TimeSpan writeDelay = TimeSpan.FromSeconds(5);
    private static readonly TimeSpan keptFor = TimeSpan.FromMinutes(10);

    private readonly Dictionary<string, ActivePlayer> activePlayers = [];

    /// <summary>Limits concurrent turns. The database has one writer, and threads blocked on it must not starve the matches.</summary>
    private readonly SemaphoreSlim workers = new(Math.Max(2, Environment.ProcessorCount / 2));

    private readonly ConcurrentDictionary<string, bool> withPendingUpdates = [];
    private readonly Interval sweeps = new(keptFor);

    internal int CountInMemory => activePlayers.Count;

    /// <summary>
    /// Runs work with exclusive access to a player. Changes are committed when it ends, and discarded when it throws. The work must not wait for
    /// rooms, the network or time.
    /// </summary>
    /// <exception cref="Refusal">There is no such player.</exception>
    public Task<T> Use<T>(string titlePlayerId, Func<Call, FrameTask<T>> work) => Enqueue(titlePlayerId, active => active.Use(work));

    public Task Use(string titlePlayerId, Func<Call, FrameTask> work) => Use(titlePlayerId, async call =>
    {
        await work(call);
        return true;
    });

    /// <summary>Reads a player's state with exclusive access.</summary>
    public Task<T> Read<T>(string titlePlayerId, Func<ServerPlayer, T> read) => Use(titlePlayerId, call => FrameTask<T>.FromResult(read(call.Player)));

    /// <summary>Queues an update from a match. It is applied before the player's next call and within five seconds; the task completes then.</summary>
    public Task Tell(string titlePlayerId, Func<Call, FrameTask> update)
    {
        var credited = Enqueue(titlePlayerId, active => active.Tell(update));
        WriteSoon(titlePlayerId);
        return credited;
    }

    /// <summary>A match's view of the player: reads never block, and writes are queued. Dispose it with the match.</summary>
    public async Task<RunningPlayer> Follow(string titlePlayerId)
    {
        var (active, following) = Enqueue(titlePlayerId, active => (active, active.Follow()));
        await following.ConfigureAwait(false);
        return new RunningPlayer(world, active, titlePlayerId);
    }

    /// <summary>Writes a player's queued updates. After a database failure they are retried soon.</summary>
    public async Task Write(string titlePlayerId)
    {
        try
        {
            await WritePending(titlePlayerId).ConfigureAwait(false);
        }
        catch (Exception error) when (Database.IsOutage(error))
        {
            log.Error("What happened in a match could not be written yet.", error);
            WriteSoon(titlePlayerId);
        }
    }

    /// <summary>Writes all queued updates.</summary>
    public Task Flush() => Task.WhenAll(withPendingUpdates.Keys.Select(WritePending));

    /// <summary>Queues work with a player under the lock, so that the player isn't removed in between. It must not wait.</summary>
    private T Enqueue<T>(string titlePlayerId, Func<ActivePlayer, T> enqueue)
    {
        var now = world.Now;
        lock (activePlayers)
        {
            if (sweeps.IsDue(now))
                RemoveIdle(since: now - keptFor);
            if (!activePlayers.TryGetValue(titlePlayerId, out var active))
                activePlayers.Add(titlePlayerId, active = new(world, titlePlayerId, workers));
            return enqueue(active);
        }
    }

    private void WriteSoon(string titlePlayerId)
    {
        if (withPendingUpdates.TryAdd(titlePlayerId, true))
            WriteLater().Forget();

        async Task WriteLater()
        {
            await Task.Delay(writeDelay, world.Time).ConfigureAwait(false);
            await Write(titlePlayerId).ConfigureAwait(false);
        }
    }

    private Task WritePending(string titlePlayerId)
    {
        withPendingUpdates.TryRemove(titlePlayerId, out _);
        return Read(titlePlayerId, static _ => true);
    }

    private void RemoveIdle(DateTimeOffset since)
    {
        foreach (var (id, active) in activePlayers)
            if (active.IsIdleSince(since))
                activePlayers.Remove(id);
    }
}
