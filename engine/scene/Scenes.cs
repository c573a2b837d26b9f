namespace Trailvex.Engine;

/// <summary>Loads and unloads scenes; several can be loaded at once.</summary>
public static class Scenes
{
    /// <summary>The name of the scene that receives new objects without a parent.</summary>
    public static string Active => World.Current.Active.Name;

    public static bool IsLoaded(string name) => Loaded(name).Any();

    /// <summary>Makes the newest scene of that name the active one.</summary>
    public static void SetActive(string name)
    {
        World.RequireMainThread();
        World.Current.Active = Loaded(name).LastOrDefault() ?? throw NotLoaded(name);
    }

    /// <summary>Builds a scene beside the others. Without <paramref name="activate"/> it stays dormant until its load allows it.</summary>
    public static SceneLoad LoadAsync(string name, bool activate = true)
    {
        World.RequireMainThread();
        GameLoop.Main!.PrepareFirstScene();
        return new(name, SceneCatalog.Get(name)) { AllowActivation = activate };
    }

    /// <summary>Unloads the oldest scene of that name.</summary>
    public static FrameTask UnloadAsync(string name)
    {
        World.RequireMainThread();
        return Unload(Loaded(name).FirstOrDefault() ?? throw NotLoaded(name));
    }

    /// <summary>Unloads the scene of this load, even if it is not activated yet.</summary>
    public static FrameTask UnloadAsync(SceneLoad load)
    {
        World.RequireMainThread();
        if (load.Abandon())
            return default;
        return Unload(Loaded(load.Scene.Name).FirstOrDefault(scene => scene == load.Scene) ?? throw NotLoaded(load.Scene.Name));
    }

    private static FrameTask Unload(Scene scene)
    {
        World.Current.Doom(scene);
        return FrameTask.NextFrame();
    }

    private static IEnumerable<Scene> Loaded(string name)
    {
        ArgumentException.ThrowIfNullOrEmpty(name);
        return World.Current.Scenes.Where(scene => scene.Name == name && !scene.IsLeaving && scene != World.Current.Kept);
    }

    private static ArgumentException NotLoaded(string name) => new($"The scene {name} is not loaded.", nameof(name));
}
