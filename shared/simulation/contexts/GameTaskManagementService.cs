/*
 * Keeps running tasks in arrival order, so that their end is logged although no frame awaits them.
 * CheckRegisteredTasks only looks at the head of the queue and does not wait, which suits a call
 * in each frame. CompleteAllRemainingTasks empties the queue and awaits the tasks one by one. Both
 * work on the same queue, which is not thread-safe, so calls must not overlap on different
 * threads.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A queue of running tasks. An unfinished task at its head keeps those behind it from being removed.</summary>
public class GameTaskManagementService : IGameTaskManagementService
{
    private readonly Queue<IGameTaskManagementService.TaskEntry> taskQueue = [];

    public void RegisterTask(Task task, string? description)
    {
        // The task is stored, not started. One that nobody starts would block the queue and keep
        // the final wait from ending.
        ArgumentNullException.ThrowIfNull(task);
        taskQueue.Enqueue(new(task, description));
    }

    /// <summary>Drops finished work, whether it succeeded or not.</summary>
    public void CheckRegisteredTasks()
    {
        if (taskQueue.Count == 0)
            return;

        Tracelog.Current.Log("There are {NumTrackedTasks} tasks currently being tracked.", taskQueue.Count);
        var completed = 0;
        // IsCompleted is also true for failed and cancelled tasks. With finished, finished,
        // running, finished in the queue, the loop drops two, then logs 2 completed and 2
        // remaining.
        while (taskQueue.TryPeek(out var entry) && entry.Task is null or { IsCompleted: true })
        {
            taskQueue.Dequeue();
            // An entry without a task is dropped but not counted.
            if (entry.Task is null)
                continue;
            Tracelog.Current.Log("Task \"{TaskDescription}\" with ID={TaskId} has completed.", Describe(entry), entry.Task.Id);
            completed++;
        }
        Tracelog.Current.Log(
            "{NumCompletedTasks} tracked tasks have completed and were unregistered. {NumRemainingTasks} registered tasks remaining.",
            completed, taskQueue.Count);
    }

    /// <summary>Waits for all tasks, including those registered meanwhile. Failures are logged and counted, never thrown.</summary>
    public async Task CompleteAllRemainingTasks()
    {
        int completed = 0, exceptional = 0, timedOut = 0;
        // Each entry leaves the queue before its await, so none is awaited twice, and a task
        // registered during the wait is reached by a later turn.
        while (taskQueue.TryDequeue(out var entry))
        {
            if (entry.Task is null)
                continue;
            try
            {
                await entry.Task;
                Tracelog.Current.Log("Task \"{TaskDescription}\" with ID={TaskId} has completed successfully.", Describe(entry), entry.Task.Id);
                completed++;
            }
            catch (TimeoutException)
            {
                // Counts a timeout raised by the task itself; no time limit is set here. This case
                // has to precede the general one, which would otherwise catch it.
                Tracelog.Current.Log("Timed out while waiting for task \"{TaskDescription}\" with ID={TaskId} to complete.", Describe(entry), entry.Task.Id);
                timedOut++;
            }
            catch (Exception error)
            {
                // Cancelled tasks end up here too, because awaiting one throws. Keeping the error
                // inside the loop lets the remaining tasks be awaited.
                Tracelog.Current.Log(
                    "Task \"{TaskDescription}\" with ID={TaskId} completed exceptionally with: {Exception}", Describe(entry), entry.Task.Id, error);
                exceptional++;
            }
        }
        Tracelog.Current.Log(
            "{NumCompletedTasks} tracked tasks have completed successfully. {NumExceptionalTasks} tasks completed exceptionally. "
            + "{NumTimedOutTasks} tasks timed out while waiting for their completion.",
            completed, exceptional, timedOut);
    }

    /// <summary>
    /// Null and empty descriptions get the default text; one made of spaces is kept.
    /// </summary>
    private static string Describe(IGameTaskManagementService.TaskEntry entry) =>
        string.IsNullOrEmpty(entry.Description) ? IGameTaskManagementService.TaskEntry.DefaultDescription : entry.Description;
}
