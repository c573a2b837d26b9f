namespace Trailvex.Engine;

/// <summary>All scenes, and what their objects have to do in a frame.</summary>
internal sealed class World
{
    private readonly List<Scene> scenes = [];
    private readonly Queue<EngineObject> doomed = [];
    private readonly ComponentList starting = new();
    private readonly ComponentList running = new();
    private int components;
    private int builders;

    public World()
    {
        Active = new("", live: true);
        Kept = new("(kept)", live: true);
        scenes.AddRange(Kept, Active);
    }

    public static World Current => GameLoop.Main?.World ?? throw NoGame();

    public List<Scene> Scenes => scenes;

    /// <summary>Takes new objects without a parent.</summary>
    public Scene Active { get; set; }

    /// <summary>Holds what outlives its scene.</summary>
    public Scene Kept { get; }

    /// <summary>Where an object without a parent begins its life: dormant while a layout is being built.</summary>
    public Scene BuildScene => builders > 0 ? Workshop : Active;

    /// <summary>The top objects of all scenes, back to front.</summary>
    public IEnumerable<SceneObject> Roots => scenes.Where(scene => scene.IsLive).SelectMany(scene => scene.Roots);

    /// <summary>Templates and what is being built: nothing here wakes up.</summary>
    private Scene Workshop { get; } = new("(workshop)", live: false);

    public static void RequireMainThread()
    {
        if (FrameContext.Current is GameLoop) return;
        throw GameLoop.Main == null ? NoGame()
            : new InvalidOperationException("Scene, interface and device belong to the main thread: use Loop.Post or FrameTask.ToMainThread.");
    }

    /// <summary>Builds objects without waking them up; those without a parent stay dormant until they are released.</summary>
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

    public SceneObject? Find(Predicate<SceneObject> fits)
    {
        foreach (var scene in scenes)
            foreach (var root in scene.Roots)
                if (root.FirstActive(fits) is { } found) return found;
        return null;
    }

    public int NextOrder() => ++components;

    public void Enlist(Component component) => starting.Add(component);

    /// <summary>Also starts those that another start has brought to life.</summary>
    public void RunStarts()
    {
        while (starting.HasNew)
            starting.Run(component =>
            {
                component.RunStart();
            });
    }

    public void Doom(EngineObject o) => doomed.Enqueue(o);

    private static InvalidOperationException NoGame() => new("There is no game: scene objects live in a GameHost or a TestHost.");
}
