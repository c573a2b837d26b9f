namespace Trailvex.Client.UI;

/// <summary>Guards a screen against a double push: it still takes input while the next screen waits for the backend.</summary>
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
