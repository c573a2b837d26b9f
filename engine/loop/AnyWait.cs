/*
 * Hooks up each task with its index, and the first call of End settles the wait. Among tasks
 * already completed, the lowest index wins.
 */
namespace Trailvex.Engine;

/// <summary>Completes with the index of the first task to finish, or fails if that task failed.</summary>
internal sealed class AnyWait : TaskCompletionSource<int>
{
    public AnyWait(IReadOnlyList<Task> tasks)
    {
        if (tasks.Count == 0)
            throw new ArgumentException("There is no task that could end.", nameof(tasks));
        for (var i = 0; i < tasks.Count; i++)
        {
            // The lambda needs its own copies: the loop shares one i, which a late callback would
            // read as tasks.Count.
            var (index, task) = (i, tasks[i]);
            if (task.IsCompleted)
                End(index, task);
            else
                task.GetAwaiter().UnsafeOnCompleted(() => End(index, task));
        }
    }

    private void End(int index, Task task)
    {
        // Passes on the inner exceptions, since the AggregateException itself would end up nested
        // in another.
        var first = task.IsFaulted ? TrySetException(task.Exception.InnerExceptions)
            : task.IsCanceled ? TrySetCanceled()
            : TrySetResult(index);
        if (!first)
            LateFailure.Log(task);
    }
}
