/*
 * Passes two arguments to the subscribers in a single delegate, with DistinctSubscribers keeping
 * each of them there once. Choose Invoke when an exception should reach the caller, and InvokeEach
 * when one subscriber's failure must not silence the others.
 */
namespace Trailvex.Client.Utility;

/// <inheritdoc cref="DistinctSubscriberActionEvent"/>
public struct DistinctSubscriberActionEvent<T1, T2>
{
    internal Action<T1, T2>? InternalDelegate;

    public event Action<T1, T2> Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegate, value);
        remove => DistinctSubscribers.Remove(ref InternalDelegate, value);
    }

    /// <summary>
    /// The left operand is a copy; the caller's event changes only when the result is stored back.
    /// </summary>
    public static DistinctSubscriberActionEvent<T1, T2> operator +(DistinctSubscriberActionEvent<T1, T2> evt, Action<T1, T2> subscriber)
    {
        evt.Action += subscriber;
        return evt;
    }

    public static DistinctSubscriberActionEvent<T1, T2> operator -(DistinctSubscriberActionEvent<T1, T2> evt, Action<T1, T2> subscriber)
    {
        evt.Action -= subscriber;
        return evt;
    }

    public readonly void Invoke(T1 param1, T2 param2) => InternalDelegate?.Invoke(param1, param2);

    /// <summary>Calls every subscriber, also those after one that throws; each exception goes to <paramref name="onFailure"/>.</summary>
    public readonly void InvokeEach(T1 param1, T2 param2, Action<Exception> onFailure)
    {
        // Walks the delegate as it was at the start, so a subscriber may unsubscribe itself here
        // without disturbing the loop.
        foreach (var subscriber in Delegate.EnumerateInvocationList(InternalDelegate))
        {
            try
            {
                subscriber(param1, param2);
            }
            catch (Exception error)
            {
                onFailure(error);
            }
        }
    }
}
