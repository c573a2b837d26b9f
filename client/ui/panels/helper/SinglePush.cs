namespace Trailvex.Client.UI;

/// <summary>Lets a screen start one push at a time. A screen still takes input while the next one waits for the backend.</summary>
public sealed class SinglePush
{
    private Task running = Task.CompletedTask;

    /// <summary>Does nothing while the previous push is running.</summary>
    public void Start(Func<Task> push)
    {
        if (!running.IsCompleted)
            return;
        running = push();
        running.Forget();
    }
}
