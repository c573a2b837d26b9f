namespace Trailvex.Engine;

/// <summary>Loads and unloads scenes; several can be there at once.</summary>
public static class Scenes
{
    public static string Active => throw new NotImplementedException();
    public static void SetActive(string name) => throw new NotImplementedException();
    public static SceneLoad LoadAsync(string name, bool activate = true) => throw new NotImplementedException();
    public static FrameTask UnloadAsync(string name) => throw new NotImplementedException();
    public static FrameTask UnloadAsync(SceneLoad load) => throw new NotImplementedException();
    public static bool IsLoaded(string name) => throw new NotImplementedException();
}
