namespace Trailvex.Engine;

/// <summary>All scenes, and the per-frame callbacks of their objects.</summary>
internal sealed class World
{
    private readonly List<Scene> scenes;
    private readonly Scene first = new("", live: true);
    private readonly Scene workshop = new("(workshop)", live: false);
    private readonly Queue<EngineObject> doomed = [];
    private int components;
    private int builders;

    public World()
    {
        Active = first;
        scenes = [Kept, first];
    }

    public static World Current => GameLoop.Main?.World ?? throw NoGame();

    public ComponentRounds Rounds { get; } = new();

    /// <summary>The scene that receives new objects without a parent.</summary>
    public Scene Active { get; set; }

    /// <summary>The scene of the objects that survive scene changes.</summary>
    public Scene Kept { get; } = new("(kept)", live: true);

    /// <summary>The scene for a new object without a parent: a dormant one while a layout is being built.</summary>
    public Scene BuildScene => builders > 0 ? workshop : Active;

    /// <summary>Loaded scenes, oldest first.</summary>
    public IReadOnlyList<Scene> Scenes => scenes;

    /// <summary>The root objects of all scenes, back to front.</summary>
    public IEnumerable<SceneObject> Roots => scenes.SelectMany(scene => scene.Roots);

    public static void RequireMainThread()
    {
        if (FrameContext.Current is GameLoop)
            return;
        throw GameLoop.Main == null ? NoGame()
            : new InvalidOperationException("Scene, interface and device belong to the main thread: use Loop.Post or FrameTask.ToMainThread.");
    }

    /// <summary>Builds objects without running their callbacks; those without a parent stay dormant until they are released.</summary>
    public T Build<T>(Func<T> build)
    {
        builders++;
        try
        {
            return build();
        }
        finally
        {
            builders--;
        }
    }

    /// <summary>Adds a loaded scene. The first one also becomes the active scene.</summary>
    public void Add(Scene scene)
    {
        scenes.Add(scene);
        if (Active == first)
            Active = scene;
        scene.WakeUp();
    }

    public int NextOrder() => ++components;

    public void Doom(EngineObject o) => doomed.Enqueue(o);

    /// <summary>Marks a scene for unloading: it receives no new objects, and its objects are destroyed at the end of this frame.</summary>
    public void Doom(Scene scene)
    {
        scene.IsLeaving = true;
        if (Active == scene)
            Active = scenes.FindLast(other => other != Kept && !other.IsLeaving) ?? first;
    }

    /// <summary>Removes the objects destroyed in this frame. The last step of a frame.</summary>
    public void RemoveDestroyed()
    {
        for (var i = scenes.Count - 1; i >= 0; i--)
        {
            if (!scenes[i].IsLeaving)
                continue;
            foreach (var root in scenes[i].Roots.ToArray())
                root.DestroyNow();
            scenes.RemoveAt(i);
        }
        while (doomed.TryDequeue(out var o))
        {
            if (o is SceneObject sceneObject)
                sceneObject.DestroyNow();
            else if (o is Component component)
                component.DestroyNow();
        }
    }

    /// <summary>Destroys all objects at the end of the game.</summary>
    public void DestroyAll()
    {
        foreach (var scene in scenes)
            if (scene != first)
                scene.IsLeaving = true;
        // Includes dormant objects that a layout built and never released.
        foreach (var root in first.Roots.Concat(workshop.Roots))
            Doom(root);
        RemoveDestroyed();
    }

    private static InvalidOperationException NoGame() => new("There is no game: scene objects live in a GameHost or a TestHost.");
}
