namespace Trailvex.Engine;

/// <summary>The store's own rating dialog; where there is none, both calls fail and the caller opens the store page.</summary>
public interface IStoreReview
{
    FrameTask<object> RequestAsync();
    FrameTask LaunchAsync(object handle);
}
