namespace Trailvex.Client.Datastore;

/// <summary>
/// The client's observable key-value store. Controllers and screens write values under well-known paths (<see cref="DataPaths"/>), and views listen to them.
/// Paths are flat keys; nothing is persisted.
/// </summary>
public static class DataStore
{
    public static DataStoreObject globalDataStoreObject { get; internal set; } = new();

    public static DataNodes Data => globalDataStoreObject.Data;

    /// <summary>Notifies in every case, also when the same object is written again.</summary>
    public static void Set(string path, object? value) => Data.Set(path, value);

    /// <summary>Always notifies for a number or a flag; for a string or an object only when the reference changes.</summary>
    public static void Set<T>(string path, T value) => Data.Set(path, value);

    /// <summary>Null when nothing was written.</summary>
    public static object? Get(string path) => Data.Get(path);

    /// <inheritdoc cref="Get(string)"/>
    public static T? Get<T>(string path) => Data.Get<T>(path);

    public static T GetOrDefault<T>(string path, T defaultValue) => Data.GetOrDefault(path, defaultValue);

    /// <summary>Whether the path was ever written or listened to.</summary>
    public static bool Has(string path) => Data.Has(path);

    /// <inheritdoc cref="Has(string)"/>
    public static bool Has<T>(string path) => Data.Has<T>(path);

    /// <summary>Removes the value and its listeners without notifying them.</summary>
    public static void Remove(string path) => Data.Remove(path);

    /// <inheritdoc cref="Remove"/>
    public static void Clear() => Data.Clear();

    /// <summary>Calls the listeners of a path as if it had been written.</summary>
    public static void Notify(string path) => Data.Notify(path);

    /// <param name="init">Notifies at once: all listeners of the path, not only the new one.</param>
    public static void AddListener(string path, Action listener, bool init = false) => Data.AddListener(path, listener, init);

    /// <inheritdoc cref="AddListener(string, Action, bool)"/>
    public static void AddListener<T>(string path, Action<T> listener, bool init = false, T? defaultValue = default) =>
        Data.AddListener(path, listener, init, defaultValue);

    /// <summary>Removes each registration of this handler of this object.</summary>
    public static void RemoveListener(string path, Action listener) => Data.RemoveListener(path, listener);

    /// <inheritdoc cref="RemoveListener(string, Action)"/>
    public static void RemoveListener<T>(string path, Action<T> listener) => Data.RemoveListener(path, listener);

    public static bool HasListener(string path, Action listener) => Data.HasListener(path, listener);
    public static bool HasListener<T>(string path, Action<T> listener) => Data.HasListener(path, listener);
}
