using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>The load of a scene, and afterwards the handle of that scene.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public sealed class SceneLoad
{
    private readonly CancellationTokenSource abandoned = new();
    private readonly FrameTask task;

    internal SceneLoad(string name, Func<Element> build)
    {
        Scene = new(name, live: false);
        task = Load(build);
        task.Forget(); // Many callers only poll the progress, so log a failure here.
    }

    /// <summary>From 0 to 1; it stays at 0.9 while activation is held.</summary>
    public float Progress { get; private set; }

    public bool IsDone => task.IsCompleted;

    /// <summary>When set, the loaded scene is activated in the next frame.</summary>
    public bool AllowActivation { get; set; }

    internal Scene Scene { get; }

    public TaskAwaiter GetAwaiter() => task.GetAwaiter();

    /// <summary>Cancels a scene that has not been activated; false when it already has.</summary>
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
