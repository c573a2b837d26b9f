/*
 * Keeps one cancellation source per running job, under ids that count up from 1. Start launches a
 * loop that waits and then calls run; Stop removes the source and cancels it. Both must be called
 * on the main thread, and so must Dispose while jobs remain.
 */
namespace Trailvex.Engine;

/// <summary>Runs background work on timers of the game loop, which keeps running without focus.</summary>
internal sealed class LoopBackground : IBackground, IDisposable
{
    private readonly Dictionary<int, CancellationTokenSource> running = [];
    private int last;

    public int Start(int periodMs, Action<int> run, Action<int> expired)
    {
        World.RequireMainThread();
        ArgumentOutOfRangeException.ThrowIfLessThan(periodMs, 1);
        ArgumentNullException.ThrowIfNull(run);
        var id = ++last;
        var stop = running[id] = new();
        Repeat().Forget();
        return id;

        async FrameTask Repeat()
        {
            while (true)
            {
                // The wait comes first, so with a period of 1000 the first call follows after
                // about a second.
                await FrameTask.Delay(periodMs, DelayKind.Real, stop.Token);
                Callback.Run(() => run(id));
            }
        }
    }

    public void Stop(int id)
    {
        World.RequireMainThread();
        if (!running.Remove(id, out var stop))
            throw new ArgumentException($"No background work has the number {id}.", nameof(id));
        stop.Cancel();
    }

    public void Dispose()
    {
        // The ids are copied because Stop changes the dictionary.
        foreach (var id in running.Keys.ToArray())
            Stop(id);
    }
}
