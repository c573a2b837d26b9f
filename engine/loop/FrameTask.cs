using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>A task for code that runs in frames. A default instance is completed. It may be awaited many times.</summary>
[AsyncMethodBuilder(typeof(FrameTaskBuilder))]
public readonly struct FrameTask
{
    private readonly Task? task;

    internal FrameTask(Task task) => this.task = task;

    public static FrameTask CompletedTask => default;
    public bool IsCompleted => AsTask().IsCompleted;
    public bool IsFaulted => AsTask().IsFaulted;
    public bool IsCanceled => AsTask().IsCanceled;

    public static FrameTask NextFrame(CancellationToken token = default) => Frames(1, token);

    public static FrameTask Frames(int count, CancellationToken token = default)
    {
        if (token.IsCancellationRequested)
            return FromCanceled(token);
        return count <= 0 ? default : Here.Begin(new FrameCountWait(Here.Clock, count, token));
    }

    /// <summary>Completes the next time the step is reached, possibly in this frame.</summary>
    public static FrameTask Yield(FrameStep step) => Here.Begin(new StepWait(), step);

    /// <summary>Completes in the first frame in which the frame times since the call add up to <paramref name="time"/>.</summary>
    public static FrameTask Delay(TimeSpan time, DelayKind kind = DelayKind.Scaled, CancellationToken token = default)
    {
        if (token.IsCancellationRequested)
            return FromCanceled(token);
        return time <= TimeSpan.Zero ? default : Here.Begin(new DelayWait(Here.Clock, time, kind, token));
    }

    public static FrameTask Delay(int milliseconds, DelayKind kind = DelayKind.Scaled, CancellationToken token = default) =>
        Delay(TimeSpan.FromMilliseconds(milliseconds), kind, token);

    /// <summary>Evaluates the condition immediately, then once a frame.</summary>
    public static FrameTask WaitUntil(Func<bool> test, CancellationToken token = default)
    {
        ArgumentNullException.ThrowIfNull(test);
        if (token.IsCancellationRequested)
            return FromCanceled(token);
        return test() ? default : Here.Begin(new TestWait(Here.Clock, test, token));
    }

    /// <summary>Completes with the last of the tasks, or fails with the first failure while the others keep running.</summary>
    public static FrameTask WhenAll(params IEnumerable<FrameTask> tasks) => new(new AllWait([.. tasks.Select(task => task.AsTask())]).Task);

    public static async FrameTask<T[]> WhenAll<T>(params IEnumerable<FrameTask<T>> tasks)
    {
        Task<T>[] all = [.. tasks.Select(task => task.AsTask())];
        await new AllWait(all).Task;
        return [.. all.Select(task => task.Result)];
    }

    public static async FrameTask<(A, B)> WhenAll<A, B>(FrameTask<A> a, FrameTask<B> b)
    {
        await WhenAll((FrameTask)a, b);
        return (await a, await b);
    }

    public static async FrameTask<(A, B, C)> WhenAll<A, B, C>(FrameTask<A> a, FrameTask<B> b, FrameTask<C> c)
    {
        await WhenAll((FrameTask)a, b, c);
        return (await a, await b, await c);
    }

    public static async FrameTask<(A, B, C, D)> WhenAll<A, B, C, D>(FrameTask<A> a, FrameTask<B> b, FrameTask<C> c, FrameTask<D> d)
    {
        await WhenAll((FrameTask)a, b, c, d);
        return (await a, await b, await c, await d);
    }

    /// <summary>The index of the first task to end. Fails when that one has failed; the others go on.</summary>
    public static FrameTask<int> WhenAny(params IEnumerable<FrameTask> tasks) => new(new AnyWait([.. tasks.Select(task => task.AsTask())]).Task);

    /// <summary>Awaiting it continues on the main thread, whatever thread the caller is on.</summary>
    public static MainThreadSwitch ToMainThread() => default;

    public static FrameTask FromException(Exception error) => new(Task.FromException(error));
    internal static FrameTask FromCanceled(CancellationToken token) => new(Task.FromCanceled(token));

    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();
    public Task AsTask() => task ?? Task.CompletedTask;

    /// <summary>Cancels the wait, but not the underlying work, when the token is cancelled.</summary>
    public FrameTask WithToken(CancellationToken token)
    {
        if (IsCompleted || !token.CanBeCanceled)
            return this;
        return token.IsCancellationRequested ? FromCanceled(token) : Here.Begin(new LinkedWait(AsTask(), token));
    }

    /// <summary>Fire and forget: an exception is logged, a cancellation is ignored.</summary>
    public void Forget() => AsTask().Forget();

    private static FrameContext Here => FrameContext.Current ?? GameLoop.Main
        ?? throw new InvalidOperationException("There are no frames to wait for: neither a game nor a room runs this code.");
}
