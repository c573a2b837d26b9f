namespace Trailvex.Engine;

public static class TaskExtensions
{
    public static FrameTask AsFrameTask(this Task task) => new(task);
    public static FrameTask<T> AsFrameTask<T>(this Task<T> task) => new(task);

    /// <summary>Fire and forget: an exception is logged, a cancellation is ignored.</summary>
    public static void Forget(this Task task) => task.Forget(null);

    internal static void Forget(this Task task, EngineObject? owner)
    {
        if (task.IsCompletedSuccessfully)
            return;
        if (FrameContext.Current is GameLoop loop)
            loop.Release(task);
        if (task.IsCompleted)
            Report();
        else
            task.GetAwaiter().UnsafeOnCompleted(Report);

        void Report()
        {
            if (task.Exception is { } error)
                EngineLog.Exception(error.InnerException ?? error, owner);
        }
    }

    /// <summary>Cancels after this much scaled game time.</summary>
    public static void CancelAfterFrameTime(this CancellationTokenSource source, TimeSpan time)
    {
        CancelAfter(source, time).Forget();

        static async FrameTask CancelAfter(CancellationTokenSource source, TimeSpan time)
        {
            await FrameTask.Delay(time, DelayKind.Scaled, source.Token);
            try
            {
                source.Cancel();
            }
            catch (ObjectDisposedException)
            {
                // The work finished before the timeout and disposed of the source.
            }
        }
    }
}
