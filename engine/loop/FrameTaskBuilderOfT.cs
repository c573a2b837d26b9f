/*
 * Forwards the calls of a compiled async method to the runtime's builder, whose task the FrameTask
 * wraps. Start runs the method until it first suspends, the await methods register its
 * continuation, and SetResult or SetException ends the task.
 */
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Lets <c>async</c> methods return a <see cref="FrameTask{T}"/>. Boxes the state machine as <see cref="FrameTaskBuilder"/> does.</summary>
public sealed class FrameTaskBuilder<T>
{
    /// <summary>
    /// Must not be readonly: calls on this mutable struct would then change a copy.
    /// </summary>
    private AsyncTaskMethodBuilder<T> inner = AsyncTaskMethodBuilder<T>.Create();
    private IAsyncStateMachine? boxed;

    public static FrameTaskBuilder<T> Create() => new();

    public FrameTask<T> Task => new(inner.Task);
    public void Start<M>(ref M machine) where M : IAsyncStateMachine => inner.Start(ref machine);
    public void SetStateMachine(IAsyncStateMachine machine) => boxed = machine;
    public void SetResult(T result) => inner.SetResult(result);
    public void SetException(Exception error) => inner.SetException(error);

    public void AwaitOnCompleted<A, M>(ref A awaiter, ref M machine) where A : INotifyCompletion where M : IAsyncStateMachine
    {
        // The first suspension boxes the machine, and the method resumes in that box, so later
        // suspensions must reuse it.
        boxed ??= machine;
        inner.AwaitOnCompleted(ref awaiter, ref boxed);
    }

    public void AwaitUnsafeOnCompleted<A, M>(ref A awaiter, ref M machine) where A : ICriticalNotifyCompletion where M : IAsyncStateMachine
    {
        boxed ??= machine;
        inner.AwaitUnsafeOnCompleted(ref awaiter, ref boxed);
    }
}
