namespace Trailvex.Client.Host;

/// <summary>The one asset of its type, found through the host.</summary>
public abstract class ScriptableSingleton<T> : Asset where T : ScriptableSingleton<T>
{
    private static T? instance;

    /// <summary>The host that the cached instance belongs to; a new host has its own instance.</summary>
    private static GameMaster? host;

    /// <summary>Null when no such asset was loaded. Throws before the host has loaded the controllers.</summary>
    public static T Instance
    {
        get
        {
            if (!InstanceExists)
            {
                host = GameMaster.Instance;
                instance = host.FindOfType<T>();
            }
            return instance!;
        }
    }

    /// <summary>Whether <see cref="Instance"/> has been found before; never searches.</summary>
    public static bool InstanceExists => instance.Exists() && host.Exists();
}
