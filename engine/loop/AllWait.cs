/*
 * Counts successes down from the number of tasks, with an atomic step because tasks may end on
 * different threads. The first failure or cancellation settles the wait early.
 */
namespace Trailvex.Engine;

/// <summary>Completes with the last of several tasks, or fails with the first failure.</summary>
internal sealed class AllWait : TaskCompletionSource
{
    private int left;

    public AllWait(IReadOnlyCollection<Task> tasks)
    {
        left = tasks.Count;
        // Without tasks nothing would ever call Count, so the wait completes here.
        if (left == 0)
            SetResult();
        foreach (var task in tasks)
        {
            if (task.IsCompleted)
                Count(task);
            else
                task.GetAwaiter().UnsafeOnCompleted(() => Count(task));
        }
    }

    private void Count(Task task)
    {
        // A failed task is not counted down, so success can't follow.
        if (!task.IsCompletedSuccessfully)
        {
            if (!TrySetFromTask(task))
                LateFailure.Log(task);
        }
        else if (Interlocked.Decrement(ref left) == 0)
        {
            TrySetResult();
        }
    }
}
