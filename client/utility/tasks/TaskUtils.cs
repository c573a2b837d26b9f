namespace Trailvex.Client.Utility;

/// <summary>Repeats an action until its token is cancelled; cancellation does not throw.</summary>
public static class TaskUtils
{
    /// <summary>The first call comes one interval after the start.</summary>
    /// <param name="timeBetween">In seconds, as is the delay before the first interval.</param>
    public static FrameTask RepeatActionByTime(
        float timeBetween, Action? onRepeat, CancellationToken cancellationToken, float? initialDelay = null, DelayKind updateMode = DelayKind.Scaled)
    {
        return Repeat(() => Wait(timeBetween), onRepeat, cancellationToken, initialDelay is > 0 ? Wait(initialDelay.Value) : default);

        // With an interval of zero, the action runs every frame.
        FrameTask Wait(float seconds) => seconds > 0
            ? FrameTask.Delay(TimeSpan.FromSeconds(seconds), updateMode, cancellationToken)
            : FrameTask.NextFrame(cancellationToken);
    }

    /// <inheritdoc cref="RepeatActionByTime"/>
    public static FrameTask RepeatActionByFrames(int framesBetween, Action? onRepeat, CancellationToken cancellationToken) =>
        Repeat(() => FrameTask.Frames(Math.Max(framesBetween, 1), cancellationToken), onRepeat, cancellationToken);

    private static async FrameTask Repeat(Func<FrameTask> wait, Action? onRepeat, CancellationToken cancellationToken, FrameTask initialDelay = default)
    {
        try
        {
            await initialDelay;
            while (!cancellationToken.IsCancellationRequested)
            {
                await wait();
                onRepeat?.Invoke();
            }
        }
        catch (OperationCanceledException) when (cancellationToken.IsCancellationRequested)
        {
            // Cancellation is the normal end.
        }
    }
}
