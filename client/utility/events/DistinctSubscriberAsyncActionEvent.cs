namespace Trailvex.Client.Utility;

/// <summary>
/// An event that awaits its subscribers and calls each once, however often it has subscribed. Subscribing or unsubscribing during an invocation makes
/// it fail.
/// </summary>
public struct DistinctSubscriberAsyncActionEvent
{
    internal List<Func<FrameTask>>? InternalDelegates;

    public event Func<FrameTask> Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegates, value);
        remove => DistinctSubscribers.Remove(InternalDelegates, value);
    }

    public static DistinctSubscriberAsyncActionEvent operator +(DistinctSubscriberAsyncActionEvent evt, Func<FrameTask> subscriber)
    {
        evt.Action += subscriber;
        return evt;
    }

    public static DistinctSubscriberAsyncActionEvent operator -(DistinctSubscriberAsyncActionEvent evt, Func<FrameTask> subscriber)
    {
        evt.Action -= subscriber;
        return evt;
    }

    /// <param name="parallel">Starts all subscribers at once instead of one after the other.</param>
    public readonly FrameTask InvokeAsync(bool parallel) => DistinctSubscribers.InvokeAsync(InternalDelegates, subscriber => subscriber(), parallel);
}
