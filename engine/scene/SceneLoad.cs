using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>A scene on its way in, and afterwards the handle of exactly that scene.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public sealed class SceneLoad
{
    private readonly CancellationTokenSource abandoned = new();
    private readonly FrameTask task;

    internal SceneLoad(string name, Func<Element> build)
    {
        Scene = new(name, live: false);
        task = Load(build);
        task.Forget(); // Many only look at the progress: a broken scene shall not stay unknown.
    }

    /// <summary>From 0 to 1; it stays at 0.9 while activation is held.</summary>
    public float Progress { get; private set; }

    public bool IsDone => task.IsCompleted;

    /// <summary>Lets the dormant scene come to life in the next frame.</summary>
    public bool AllowActivation { get; set; }

    internal Scene Scene { get; }

    public TaskAwaiter GetAwaiter() => task.GetAwaiter();

    /// <summary>Gives up a scene that has not come to life yet; false when it has.</summary>
    internal bool Abandon()
    {
        if (IsDone)
            return false;
        abandoned.Cancel();
        return true;
    }

    private async FrameTask Load(Func<Element> build)
    {
        await FrameTask.NextFrame(abandoned.Token);
        var world = World.Current;
        var root = world.Build(build).Object;
        root.Name = Scene.Name;
        root.EnterScene(Scene);
        Progress = 0.9f;
        await FrameTask.WaitUntil(() => AllowActivation, abandoned.Token);
        world.Add(Scene);
        Progress = 1;
    }
}
