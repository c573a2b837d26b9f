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
