namespace Trailvex.Engine;

/// <summary>A wait that a frame context polls once a frame, until it completes or is cancelled.</summary>
internal abstract class FrameWait(CancellationToken token) : TaskCompletionSource
{
    protected abstract bool IsOver();

    /// <summary>How long a slow loop may sleep without being late for this wait.</summary>
    protected virtual double SecondsLeft() => 0;

    public double SecondsUntilDue() => token.IsCancellationRequested ? 0 : SecondsLeft();

    public void Look()
    {
        if (Task.IsCompleted)
            return;
        if (token.IsCancellationRequested)
        {
            TrySetCanceled(token);
            return;
        }
        bool over;
        try
        {
            over = IsOver();
        }
        catch (Exception error)
        {
            TrySetException(error);
            return;
        }
        if (over)
            TrySetResult();
    }
}
