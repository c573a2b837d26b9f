using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Lets <c>async</c> methods return a <see cref="FrameTask{T}"/>.</summary>
public struct FrameTaskBuilder<T>
{
    private AsyncTaskMethodBuilder<T> inner;

    public static FrameTaskBuilder<T> Create() => new() { inner = AsyncTaskMethodBuilder<T>.Create() };

    public FrameTask<T> Task => new(inner.Task);
    public void Start<M>(ref M machine) where M : IAsyncStateMachine => inner.Start(ref machine);
    public void SetStateMachine(IAsyncStateMachine machine) => inner.SetStateMachine(machine);
    public void SetResult(T result) => inner.SetResult(result);
    public void SetException(Exception error) => inner.SetException(error);

    public void AwaitOnCompleted<A, M>(ref A awaiter, ref M machine) where A : INotifyCompletion where M : IAsyncStateMachine =>
        inner.AwaitOnCompleted(ref awaiter, ref machine);

    public void AwaitUnsafeOnCompleted<A, M>(ref A awaiter, ref M machine) where A : ICriticalNotifyCompletion where M : IAsyncStateMachine =>
        inner.AwaitUnsafeOnCompleted(ref awaiter, ref machine);
}
