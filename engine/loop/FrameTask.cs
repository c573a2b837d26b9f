using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Work that waits on frames. A default instance is completed; it may be awaited many times.</summary>
[AsyncMethodBuilder(typeof(FrameTaskBuilder))]
public readonly struct FrameTask
{
    private readonly Task? task;

    internal FrameTask(Task task) => this.task = task;

    public static FrameTask CompletedTask => default;
    public bool IsCompleted => AsTask().IsCompleted;
    public bool IsFaulted => AsTask().IsFaulted;
    public bool IsCanceled => AsTask().IsCanceled;

    public static FrameTask NextFrame(CancellationToken token = default) => throw new NotImplementedException();
    public static FrameTask Frames(int count, CancellationToken token = default) => throw new NotImplementedException();
    public static FrameTask Yield(FrameStep step) => throw new NotImplementedException();
    public static FrameTask Delay(TimeSpan time, DelayKind kind = DelayKind.Scaled, CancellationToken token = default) => throw new NotImplementedException();
    public static FrameTask Delay(int milliseconds, DelayKind kind = DelayKind.Scaled, CancellationToken token = default) => throw new NotImplementedException();
    public static FrameTask WaitUntil(Func<bool> test, CancellationToken token = default) => throw new NotImplementedException();
    public static FrameTask WhenAll(params IEnumerable<FrameTask> tasks) => throw new NotImplementedException();
    public static FrameTask<T[]> WhenAll<T>(params IEnumerable<FrameTask<T>> tasks) => throw new NotImplementedException();
    public static FrameTask<(A, B)> WhenAll<A, B>(FrameTask<A> a, FrameTask<B> b) => throw new NotImplementedException();
    public static FrameTask<(A, B, C)> WhenAll<A, B, C>(FrameTask<A> a, FrameTask<B> b, FrameTask<C> c) => throw new NotImplementedException();
    public static FrameTask<(A, B, C, D)> WhenAll<A, B, C, D>(FrameTask<A> a, FrameTask<B> b, FrameTask<C> c, FrameTask<D> d) => throw new NotImplementedException();
    public static FrameTask<int> WhenAny(params IEnumerable<FrameTask> tasks) => throw new NotImplementedException();
    public static FrameTask ToMainThread() => throw new NotImplementedException();
    public static FrameTask FromException(Exception error) => new(Task.FromException(error));

    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();
    public Task AsTask() => task ?? Task.CompletedTask;
    public FrameTask WithToken(CancellationToken token) => throw new NotImplementedException();
    public void Forget() => AsTask().Forget();
}
