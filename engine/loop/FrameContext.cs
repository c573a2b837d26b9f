namespace Trailvex.Engine;

/// <summary>
/// A single-threaded synchronisation context driven by frames: posted work and waits continue in its frames, in order. The game loop is one, and each
/// server room has its own. Frames may run on different threads, but never concurrently.
/// </summary>
public abstract class FrameContext(TimeProvider time) : SynchronizationContext
{
    private readonly Lock gate = new();
    private readonly List<FrameWait>[] waits = [[], [], []];
    private List<PostedWork> posted = [];
    private List<PostedWork> running = [];
    private bool inFrame;

    /// <summary>The context of the calling code; null outside any.</summary>
    public static new FrameContext? Current => SynchronizationContext.Current as FrameContext;

    public FrameClock Clock { get; } = new(time);

    /// <summary>Runs work at the start of the next frame. May be called from any thread.</summary>
    public void Post(Action work) => Post(static state => ((Action)state!)(), work);

    public sealed override void Post(SendOrPostCallback work, object? state)
    {
        lock (gate)
            posted.Add(new(work, state));
        Wake();
    }

    /// <summary>Runs work synchronously. Only allowed from this context: other threads must not block on a frame.</summary>
    public sealed override void Send(SendOrPostCallback work, object? state)
    {
        if (Current != this)
            throw new NotSupportedException("Post the work instead: waiting for a frame from another thread can lock up both.");
        work(state);
    }

    public sealed override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs one frame on the calling thread. Its time is what has passed since the frame before.</summary>
    public void RunFrame()
    {
        if (inFrame)
            throw new InvalidOperationException("A frame can't run inside another one.");
        inFrame = true;
        using var here = Enter();
        try
        {
            Clock.BeginFrame();
            RunSteps();
        }
        finally
        {
            inFrame = false;
        }
    }

    /// <summary>Makes this the calling thread's synchronisation context until the result is disposed.</summary>
    public ContextScope Enter() => new(this);

    /// <summary>
    /// Work has been posted: a frame should run soon. Called from any thread. For waits, look at
    /// <see cref="SecondsUntilDue"/> after each frame.
    /// </summary>
    protected abstract void Wake();

    protected virtual void RunSteps()
    {
        RunPosted();
        RunWaits(FrameStep.Update);
        RunWaits(FrameStep.LateUpdate);
        RunWaits(FrameStep.EndOfFrame);
    }

    protected void RunPosted()
    {
        lock (gate)
            (posted, running) = (running, posted);
        foreach (var work in running)
        {
            try
            {
                work.Run();
            }
            catch (Exception error)
            {
                EngineLog.Exception(error);
            }
        }
        running.Clear();
    }

    /// <summary>Completes the waits that are due, oldest first. Waits that begin meanwhile are handled in the next call.</summary>
    protected void RunWaits(FrameStep step)
    {
        var due = waits[(int)step];
        var count = due.Count;
        if (count == 0)
            return;
        for (var i = 0; i < count; i++)
            due[i].Look();
        due.RemoveAll(static wait => wait.Task.IsCompleted);
    }

    public bool HasPostedWork
    {
        get
        {
            lock (gate)
                return posted.Count > 0;
        }
    }

    /// <summary>Seconds until the earliest wait is due; infinite when there is none.</summary>
    public double SecondsUntilDue()
    {
        var soonest = double.PositiveInfinity;
        foreach (var step in waits)
            foreach (var wait in step)
                soonest = Math.Min(soonest, wait.SecondsUntilDue());
        return soonest;
    }

    internal FrameTask Begin(FrameWait wait, FrameStep step = FrameStep.Update)
    {
        if (Current == this)
            waits[(int)step].Add(wait);
        else
            Post(() => waits[(int)step].Add(wait));
        return new(wait.Task);
    }

    private readonly record struct PostedWork(SendOrPostCallback Work, object? State)
    {
        public void Run() => Work(State);
    }

    public readonly struct ContextScope : IDisposable
    {
        private readonly SynchronizationContext? before;

        internal ContextScope(FrameContext context)
        {
            before = SynchronizationContext.Current;
            SetSynchronizationContext(context);
        }

        public void Dispose() => SetSynchronizationContext(before);
    }
}
