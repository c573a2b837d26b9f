using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>
/// Lets <c>async</c> methods return a <see cref="FrameTask"/>. It boxes the state machine at the first suspension, so that all methods share one
/// instantiation of the runtime's continuation class. That class can't be compiled ahead for a struct: each method would wait for the JIT.
/// </summary>
public sealed class FrameTaskBuilder
{
    private AsyncTaskMethodBuilder inner = AsyncTaskMethodBuilder.Create();
    private IAsyncStateMachine? boxed;

    public static FrameTaskBuilder Create() => new();

    public FrameTask Task => new(inner.Task);
    public void Start<M>(ref M machine) where M : IAsyncStateMachine => inner.Start(ref machine);
    public void SetStateMachine(IAsyncStateMachine machine) => boxed = machine;
    public void SetResult() => inner.SetResult();
    public void SetException(Exception error) => inner.SetException(error);

    public void AwaitOnCompleted<A, M>(ref A awaiter, ref M machine) where A : INotifyCompletion where M : IAsyncStateMachine
    {
        boxed ??= machine;
        inner.AwaitOnCompleted(ref awaiter, ref boxed);
    }

    public void AwaitUnsafeOnCompleted<A, M>(ref A awaiter, ref M machine) where A : ICriticalNotifyCompletion where M : IAsyncStateMachine
    {
        boxed ??= machine;
        inner.AwaitUnsafeOnCompleted(ref awaiter, ref boxed);
    }
}
