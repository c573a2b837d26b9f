namespace Trailvex.Engine;

/// <summary>A computer has no store to rate the game in.</summary>
internal sealed class NoStoreReview : IStoreReview
{
    public FrameTask<object> RequestAsync() => Task.FromException<object>(Refusal()).AsFrameTask();
    public FrameTask LaunchAsync(object handle) => FrameTask.FromException(Refusal());

    private static NotSupportedException Refusal() => new("This device has no store in which the game could be rated.");
}
