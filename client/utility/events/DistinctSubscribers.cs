/*
 * Holds the subscribe, unsubscribe and invoke logic that the event structs share. Synchronous
 * events keep a multicast delegate, which Replace swaps atomically; asynchronous ones keep a list,
 * which is changed in place and run by InvokeAsync. Both split a multicast subscriber first, so
 * its parts are compared one by one.
 */
namespace Trailvex.Client.Utility;

/// <summary>Keeps each delegate at most once in the distinct-subscriber events.</summary>
internal static class DistinctSubscribers
{
    /// <summary>A subscriber that is already there moves to the end.</summary>
    public static void Add<T>(ref T? held, T subscriber) where T : Delegate
    {
        ArgumentNullException.ThrowIfNull(subscriber);
        // With A and B held, adding A first leaves B and then gives B, A.
        foreach (var single in subscriber.GetInvocationList())
            Replace(ref held, single, static (list, one) => Delegate.Combine(Delegate.Remove(list, one), one));
    }

    public static void Remove<T>(ref T? held, T subscriber) where T : Delegate
    {
        ArgumentNullException.ThrowIfNull(subscriber);
        foreach (var single in subscriber.GetInvocationList())
            Replace(ref held, single, static (list, one) => Delegate.Remove(list, one));
    }

    /// <summary>Subscribers that are already there keep their position.</summary>
    public static void Add<T>(ref List<T>? held, T subscriber) where T : Delegate
    {
        ArgumentNullException.ThrowIfNull(subscriber);
        held ??= [];
        foreach (var single in subscriber.GetInvocationList().Cast<T>())
            if (!held.Contains(single))
                held.Add(single);
    }

    /// <summary>
    /// Takes the list by value because only its content changes; a null list has nothing to remove.
    /// </summary>
    public static void Remove<T>(List<T>? held, T subscriber) where T : Delegate
    {
        ArgumentNullException.ThrowIfNull(subscriber);
        foreach (var single in subscriber.GetInvocationList().Cast<T>())
            held?.Remove(single);
    }

    public static async FrameTask InvokeAsync<T>(List<T>? held, Func<T, FrameTask> call, bool parallel)
    {
        if (held == null)
            return;
        List<FrameTask> running = [];
        foreach (var subscriber in held)
        {
            // One after the other, a failed subscriber leaves the later ones uncalled.
            var task = call(subscriber);
            if (parallel)
                running.Add(task);
            else
                await task;
        }

        // After a sequential pass the list is empty, so nothing is left to wait for.
        await FrameTask.WhenAll(running);
    }

    /// <summary>Copy on write: a list that is being invoked is never modified.</summary>
    private static void Replace<T>(ref T? held, Delegate single, Func<Delegate?, Delegate, Delegate?> change) where T : Delegate
    {
        T? before;
        // If another thread changed the field after it was read, the exchange fails and the change
        // is computed again from the new value, so neither update is lost. The change function may
        // thus run several times and must have no side effects.
        do
            before = held;
        while (!ReferenceEquals(Interlocked.CompareExchange(ref held, (T?)change(before, single), before), before));
    }
}
