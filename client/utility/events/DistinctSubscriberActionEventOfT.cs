/*
 * Passes one argument to the subscribers in a single delegate, which DistinctSubscribers updates
 * for accessors and operators alike. Invoke ends at the first exception, while InvokeEach guards
 * each call separately.
 */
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

    /// <summary>Calls every subscriber, also those after one that throws; each exception goes to <paramref name="onFailure"/>.</summary>
    public readonly void InvokeEach(T param, Action<Exception> onFailure)
    {
        // A null delegate yields no elements. Subscribing during the loop replaces the field, not
        // the delegate being walked, so it takes effect from the next invocation.
        foreach (var subscriber in Delegate.EnumerateInvocationList(InternalDelegate))
        {
            try
            {
                subscriber(param);
            }
            catch (Exception error)
            {
                // Runs outside the try block, so an exception from onFailure itself ends the loop.
                onFailure(error);
            }
        }
    }
}
