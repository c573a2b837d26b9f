using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Awaited to go on in the game's frames.</summary>
public readonly struct MainThreadSwitch : ICriticalNotifyCompletion
{
    public MainThreadSwitch GetAwaiter() => this;
    public bool IsCompleted => FrameContext.Current != null;
    public void GetResult() { }
    public void OnCompleted(Action continuation) => Loop.Post(continuation);
    public void UnsafeOnCompleted(Action continuation) => Loop.Post(continuation);
}
