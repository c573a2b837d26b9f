namespace Trailvex.Client.Utility;

/// <inheritdoc cref="DistinctSubscriberActionEvent"/>
public struct DistinctSubscriberActionEvent<T>
{
    internal Action<T>? InternalDelegate;

    public event Action<T> Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegate, value);
        remove => DistinctSubscribers.Remove(ref InternalDelegate, value);
    }

    public static DistinctSubscriberActionEvent<T> operator +(DistinctSubscriberActionEvent<T> evt, Action<T> subscriber)
    {
        evt.Action += subscriber;
        return evt;
    }

    public static DistinctSubscriberActionEvent<T> operator -(DistinctSubscriberActionEvent<T> evt, Action<T> subscriber)
    {
        evt.Action -= subscriber;
        return evt;
    }

    public readonly void Invoke(T param) => InternalDelegate?.Invoke(param);
}
