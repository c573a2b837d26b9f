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

    public static implicit operator FrameTask(FrameTask<T> task) => new(task.AsTask());

    public TaskAwaiter<T> GetAwaiter() => AsTask().GetAwaiter();
    public Task<T> AsTask() => task ?? Task.FromResult<T>(default!);

    /// <summary>Cancels the wait, but not the underlying work, when the token is cancelled.</summary>
    public FrameTask<T> WithToken(CancellationToken token) => IsCompleted || !token.CanBeCanceled ? this : WaitWith(this, token);

    /// <summary>Fire and forget: an exception is logged, a cancellation is ignored.</summary>
    public void Forget() => AsTask().Forget();

    private static async FrameTask<T> WaitWith(FrameTask<T> work, CancellationToken token)
    {
        await ((FrameTask)work).WithToken(token);
        return await work;
    }
}
