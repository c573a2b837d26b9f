using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>A <see cref="FrameTask"/> with a result.</summary>
[AsyncMethodBuilder(typeof(FrameTaskBuilder<>))]
public readonly struct FrameTask<T>
{
    private readonly Task<T>? task;

    internal FrameTask(Task<T> task) => this.task = task;

    public bool IsCompleted => AsTask().IsCompleted;
    public bool IsFaulted => AsTask().IsFaulted;
    public bool IsCanceled => AsTask().IsCanceled;

    public static FrameTask<T> FromResult(T value) => new(Task.FromResult(value));

    public TaskAwaiter<T> GetAwaiter() => AsTask().GetAwaiter();
    public Task<T> AsTask() => task ?? Task.FromResult<T>(default!);
    public FrameTask<T> WithToken(CancellationToken token) => throw new NotImplementedException();
    public void Forget() => AsTask().Forget();
}
