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

/// <summary>
/// An announcement that waits for its subscribers and calls each of them once, however often it has subscribed.
/// Nobody may subscribe or unsubscribe while it goes on: that makes it fail.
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
