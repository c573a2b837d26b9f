/*
 * Checks that a result known only as an object is awaited if it is a task of some kind and passed
 * through otherwise. The alias settles which TaskExtensions is meant, since System.Threading.Tasks
 * has a class of the same name.
 */
using TaskExtensions = OskelShared.Package.Utils.TaskExtensions;

namespace OskelShared.Tests;

public class AwaitedResultTests
{
    [Fact]
    public async Task Awaitable_results_are_awaited_and_others_kept()
    {
        // Completing the task by hand shows that the method waits for the result.
        var pending = new TaskCompletionSource<int>();
        var waiting = TaskExtensions.GetObjectResultAsync(pending.Task);
        Assert.False(waiting.IsCompleted);
        pending.SetResult(7);
        Assert.Equal(7, await waiting);

#pragma warning disable CA2012 // The method under test awaits the boxed task, once.
        Assert.Equal("text", await TaskExtensions.GetObjectResultAsync(ValueTask.FromResult("text")));
#pragma warning restore CA2012
        Assert.Equal(5, await TaskExtensions.GetObjectResultAsync(FrameTask<int>.FromResult(5)));
        Assert.Equal("plain", await TaskExtensions.GetObjectResultAsync("plain"));
        // Null and tasks without a result all yield null.
        foreach (object? empty in new object?[] { null, Task.CompletedTask, ValueTask.CompletedTask, FrameTask.CompletedTask })
            Assert.Null(await TaskExtensions.GetObjectResultAsync(empty));
        // ThrowsAsync accepts only the exact type, so the exception must arrive without an
        // AggregateException around it.
        await Assert.ThrowsAsync<InvalidDataException>(async () =>
            await TaskExtensions.GetObjectResultAsync(Task.FromException<int>(new InvalidDataException())));
    }
}
