/*
 * Passes one argument to asynchronous subscribers kept in a list, which DistinctSubscribers fills,
 * empties and invokes. The list is created by the first subscription.
 */
namespace Trailvex.Client.Utility;

/// <inheritdoc cref="DistinctSubscriberAsyncActionEvent"/>
public struct DistinctSubscriberAsyncActionEvent<T>
{
    internal List<Func<T, FrameTask>>? InternalDelegates;

    public event Func<T, FrameTask> Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegates, value);
        remove => DistinctSubscribers.Remove(InternalDelegates, value);
    }

    /// <summary>
    /// Copying the struct copies the reference to the list, not its elements. Once a list exists, a
    /// subscription made through the copy also appears in the original value.
    /// </summary>
    public static DistinctSubscriberAsyncActionEvent<T> operator +(DistinctSubscriberAsyncActionEvent<T> evt, Func<T, FrameTask> subscriber)
    {
        evt.Action += subscriber;
        return evt;
    }

    public static DistinctSubscriberAsyncActionEvent<T> operator -(DistinctSubscriberAsyncActionEvent<T> evt, Func<T, FrameTask> subscriber)
    {
        evt.Action -= subscriber;
        return evt;
    }

    /// <inheritdoc cref="DistinctSubscriberAsyncActionEvent.InvokeAsync"/>
    public readonly FrameTask InvokeAsync(T parameter, bool parallel) =>
        DistinctSubscribers.InvokeAsync(InternalDelegates, subscriber => subscriber(parameter), parallel);
}
