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

/// <inheritdoc cref="DistinctSubscriberAsyncActionEvent"/>
public struct DistinctSubscriberAsyncActionEvent<T>
{
    internal List<Func<T, FrameTask>>? InternalDelegates;

    public event Func<T, FrameTask> Action
    {
        add => DistinctSubscribers.Add(ref InternalDelegates, value);
        remove => DistinctSubscribers.Remove(InternalDelegates, value);
    }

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
    public readonly FrameTask InvokeAsync(T parameter, bool parallel) => DistinctSubscribers.InvokeAsync(InternalDelegates, subscriber => subscriber(parameter), parallel);
}
