namespace Trailvex.Engine.Tests;

/// <summary>A synchronisation context that the test pumps manually.</summary>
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

    /// <summary>Runs the work posted so far; false when there was none.</summary>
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
