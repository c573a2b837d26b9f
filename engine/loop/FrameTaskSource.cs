namespace Trailvex.Engine;

/// <summary>The completion source of a <see cref="FrameTask"/>. Continuations run synchronously inside the completing call.</summary>
public sealed class FrameTaskSource
{
    private readonly TaskCompletionSource source = new();

    public FrameTask Task => new(source.Task);
    public bool IsPending => !source.Task.IsCompleted;
    public bool TrySetResult() => source.TrySetResult();
    public bool TrySetCanceled() => source.TrySetCanceled();
    public bool TrySetException(Exception error) => source.TrySetException(error);

    /// <summary>Waits for the task: true when it succeeds, false when it is cancelled. A failure is thrown.</summary>
    public async FrameTask<bool> WaitForResultOrCancel()
    {
        try
        {
            await Task;
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }
}
