namespace Trailvex.Engine;

public static class TaskExtensions
{
    public static FrameTask AsFrameTask(this Task task) => new(task);
    public static FrameTask<T> AsFrameTask<T>(this Task<T> task) => new(task);
    public static void Forget(this Task task) => throw new NotImplementedException();
    public static void CancelAfterFrameTime(this CancellationTokenSource source, TimeSpan time) => throw new NotImplementedException();
}
