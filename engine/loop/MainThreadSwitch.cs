/*
 * An await goes straight on when a frame context is current; otherwise the continuation is posted
 * to the game loop and runs in its next frame.
 */
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Awaited to continue on the main thread.</summary>
public readonly struct MainThreadSwitch : ICriticalNotifyCompletion
{
    public MainThreadSwitch GetAwaiter() => this;
    public bool IsCompleted => FrameContext.Current != null;
    public void GetResult() { }
    public void OnCompleted(Action continuation) => Loop.Post(continuation);
    public void UnsafeOnCompleted(Action continuation) => Loop.Post(continuation);
}
