namespace Trailvex.Client.UI;

/// <summary>What one touch of a control has started. Until it has ended, the control takes no other touch and keeps its look.</summary>
internal sealed class AsyncWork
{
    /// <summary>The last that was started.</summary>
    public FrameTask Task { get; private set; }

    public bool IsRunning => !Task.IsCompleted;

    /// <param name="ended">Called also after a failure, which is then thrown; not when the control has gone meanwhile.</param>
    public async FrameTask Run(Selectable control, Func<FrameTask> work, Action ended)
    {
        Task = work();
        try
        {
            await Task;
        }
        finally
        {
            if (control.Exists())
                ended();
        }
    }

    public async FrameTask RunAndLogFailure(Selectable control, Func<FrameTask> work, Action ended)
    {
        try
        {
            await Run(control, work, ended);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            EngineLog.Exception(e);
        }
    }

    /// <summary>All at once, or each after the one before; the first failure ends it.</summary>
    public static async FrameTask Call(IEnumerable<Func<FrameTask>> callbacks, bool concurrently)
    {
        if (concurrently)
            await FrameTask.WhenAll([.. callbacks.Select(callback => callback())]);
        else
            foreach (var callback in callbacks)
                await callback();
    }
}
