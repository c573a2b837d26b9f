namespace Trailvex.Client.Host;

/// <summary>The single scene component of its type, created on first use.</summary>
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

    /// <summary>Moves this object under the object with that name, which is created if it doesn't exist.</summary>
    public void SetParent(string? parentGOName)
    {
        if (!string.IsNullOrEmpty(parentGOName))
            Transform.SetParent((SceneObject.Find(parentGOName) ?? new SceneObject(parentGOName)).Transform);
    }

    protected override void OnApplicationQuit() => instance = null;
}
