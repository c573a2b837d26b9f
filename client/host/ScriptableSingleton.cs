namespace Trailvex.Client;

/// <summary>The one asset of its type, found through the host.</summary>
public abstract class ScriptableSingleton<T> : Asset where T : ScriptableSingleton<T>
{
    private static T? instance;

    /// <summary>None when no such asset was loaded. Throws before the host has loaded the controllers.</summary>
    public static T Instance
    {
        get
        {
            if (!instance.Exists())
                instance = GameMaster.Instance.FindOfType<T>();
            return instance!;
        }
    }

    /// <summary>Whether <see cref="Instance"/> has been found before; never searches.</summary>
    public static bool InstanceExists => instance.Exists();
}
