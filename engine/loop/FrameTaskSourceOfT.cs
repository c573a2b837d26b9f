namespace Trailvex.Engine;

/// <summary>The completion source of a <see cref="FrameTask{T}"/>. Continuations run synchronously inside the completing call.</summary>
public sealed class FrameTaskSource<T>
{
    private readonly TaskCompletionSource<T> source = new();

    public FrameTask<T> Task => new(source.Task);
    public bool IsPending => !source.Task.IsCompleted;
    public bool TrySetResult(T value) => source.TrySetResult(value);
    public bool TrySetCanceled() => source.TrySetCanceled();
    public bool TrySetException(Exception error) => source.TrySetException(error);
}
