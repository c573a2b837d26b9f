using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>A scene on its way in, and afterwards the handle of exactly that scene.</summary>
public sealed class SceneLoad
{
    public float Progress => throw new NotImplementedException();
    public bool IsDone => throw new NotImplementedException();
    public bool AllowActivation { get; set; } = true;
    public TaskAwaiter GetAwaiter() => throw new NotImplementedException();
}
