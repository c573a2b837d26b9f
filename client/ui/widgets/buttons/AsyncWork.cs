namespace Trailvex.Client.UI;

/// <summary>Tracks the task that a press on a control has started. While it runs, the control ignores presses and state transitions.</summary>
internal sealed class AsyncWork
{
    /// <summary>The most recently started task.</summary>
    public FrameTask Task { get; private set; }

    public bool IsRunning => !Task.IsCompleted;

    /// <param name="ended">Called when the work ends, even if it throws, unless the control was destroyed meanwhile.</param>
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

    /// <summary>Runs the callbacks concurrently, or in order until one throws.</summary>
    public static async FrameTask Call(IEnumerable<Func<FrameTask>> callbacks, bool concurrently)
    {
        if (concurrently)
            await FrameTask.WhenAll([.. callbacks.Select(callback => callback())]);
        else
            foreach (var callback in callbacks)
                await callback();
    }
}
