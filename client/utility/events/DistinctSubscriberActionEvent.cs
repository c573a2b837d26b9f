/*
 * Wraps one delegate whose subscribers are added and removed through DistinctSubscribers, which
 * keeps duplicates out.
 */
namespace Trailvex.Client.Utility;

/// <summary>An event that calls each subscriber once, however often it has subscribed.</summary>
public struct DistinctSubscriberActionEvent
{
    internal Action? InternalDelegate;

    public event Action Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegate, value);
        remove => DistinctSubscribers.Remove(ref InternalDelegate, value);
    }

    /// <summary>
    /// Works on a copy of the struct, so the result must be assigned back, as += does.
    /// </summary>
    public static DistinctSubscriberActionEvent operator +(DistinctSubscriberActionEvent evt, Action subscriber)
    {
        evt.Action += subscriber;
        return evt;
    }

    public static DistinctSubscriberActionEvent operator -(DistinctSubscriberActionEvent evt, Action subscriber)
    {
        evt.Action -= subscriber;
        return evt;
    }

    /// <summary>
    /// An exception from one subscriber keeps the later ones from being called.
    /// </summary>
    public readonly void Invoke() => InternalDelegate?.Invoke();
}
