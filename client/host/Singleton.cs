namespace Trailvex.Client.Host;

/// <summary>The one scene component of its type; it is made when there is none.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (!instance.Exists())
            {
                var name = typeof(T).FullName!;
                instance = SceneObject.FindAny<T>() ?? (SceneObject.Find(name) ?? new SceneObject(name)).AddComponent<T>();
            }
            return instance;
        }
    }

    public static bool InstanceExists => Instance.Exists();

    /// <summary>Moves this object under the one of that name, which is made when there is none.</summary>
    public void SetParent(string? parentGOName)
    {
        if (!string.IsNullOrEmpty(parentGOName))
            Transform.SetParent((SceneObject.Find(parentGOName) ?? new SceneObject(parentGOName)).Transform);
    }

    protected override void OnApplicationQuit() => instance = null;
}
