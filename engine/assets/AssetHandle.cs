/*
 * Wraps a shared AssetLoad in a copyable struct, so releasing one copy invalidates them all.
 * Members that go through Load throw after that, while IsValid tests for it without throwing.
 * Awaiting a handle awaits the load's task.
 */
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>A reference-counted load of an asset, running or done. Release it with <see cref="Assets.Release"/>.</summary>
public readonly struct AssetHandle<T>
{
    private readonly AssetLoad<T>? load;

    internal AssetHandle(AssetLoad<T> load) => this.load = load;

    internal AssetLoad<T> Load => load is { IsReleased: false } ? load
        : throw new InvalidOperationException($"This handle of {typeof(T).Name} is not valid: nothing was loaded, or it has been released.");

    public bool IsValid => load is { IsReleased: false };
    public bool IsDone => Load.Task.IsCompleted;
    public AssetStatus Status => !IsDone ? AssetStatus.None : Load.Task.IsCompletedSuccessfully ? AssetStatus.Succeeded : AssetStatus.Failed;
    public float Progress => IsDone ? 1 : Load.Progress;
    /// <summary>
    /// Gives default while the load runs and after it failed; awaiting the handle throws the error
    /// instead.
    /// </summary>
    public T? Result => Load.Task.IsCompletedSuccessfully ? Load.Task.Result : default;

    public TaskAwaiter<T> GetAwaiter() => Load.Task.GetAwaiter();

    /// <summary>Waits and reports the progress once a frame, 1 at the end.</summary>
    public async FrameTask<T> WithProgress(Action<float> report)
    {
        // Kept in a local because Load throws once the handle is released, which may happen
        // between two frames.
        var running = Load;
        while (!running.Task.IsCompleted)
        {
            report(running.Progress);
            await FrameTask.NextFrame();
        }
        var result = await running.Task;
        report(1);
        return result;
    }
}
