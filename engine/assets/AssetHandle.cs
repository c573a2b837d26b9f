using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

public readonly struct AssetHandle<T>
{
    public bool IsValid => throw new NotImplementedException();
    public bool IsDone => throw new NotImplementedException();
    public AssetStatus Status => throw new NotImplementedException();
    public float Progress => throw new NotImplementedException();
    public T? Result => throw new NotImplementedException();
    public TaskAwaiter<T> GetAwaiter() => throw new NotImplementedException();
    public FrameTask<T> WithProgress(Action<float> report) => throw new NotImplementedException();
}
