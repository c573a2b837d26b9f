using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>An announcement that calls each subscriber once, however often it has subscribed.</summary>
public struct DistinctSubscriberActionEvent
{
    internal Action? InternalDelegate;

    public event Action Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegate, value);
        remove => DistinctSubscribers.Remove(ref InternalDelegate, value);
    }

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

    public readonly void Invoke() => InternalDelegate?.Invoke();
}
