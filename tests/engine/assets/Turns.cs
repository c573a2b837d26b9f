namespace Trailvex.Engine.Tests;

/// <summary>A main thread that a test moves on by hand.</summary>
public sealed class Turns : SynchronizationContext, IDisposable
{
    private readonly SynchronizationContext? before = Current;
    private readonly Queue<(SendOrPostCallback Work, object? State)> posted = [];

    public Turns() => SetSynchronizationContext(this);

    public override void Post(SendOrPostCallback work, object? state)
    {
        lock (posted)
        {
            posted.Enqueue((work, state));
            Monitor.Pulse(posted);
        }
    }

    /// <summary>Runs what is posted by now; false when there was nothing.</summary>
    public bool Next()
    {
        (SendOrPostCallback Work, object? State)[] due;
        lock (posted)
        {
            due = [.. posted];
            posted.Clear();
        }
        foreach (var (work, state) in due)
            work(state);
        return due.Length > 0;
    }

    /// <summary>Runs turns until the task has ended, also when it waits for another thread. Gives the number of turns.</summary>
    public int Run(Task task)
    {
        for (var turns = 0; ; turns++)
        {
            if (task.IsCompleted)
                return turns;
            lock (posted)
                if (posted.Count == 0 && !Monitor.Wait(posted, TimeSpan.FromSeconds(20)))
                    throw new TimeoutException("Nothing happens any more.");
            Next();
        }
    }

    public void Dispose() => SetSynchronizationContext(before);
}
