/*
 * Forwards reads, writes, removals and listener calls to one private DataNodes, so values set here
 * stay apart from those of other stores. DataStorePreloader creates one of these objects as the
 * global store. Loading the asset runs OnEnable, which empties the values, so anything set before
 * that has to be set again.
 */
namespace Trailvex.Client.Datastore;

/// <summary>A data store of its own, for bindings that should not see the global one.</summary>
public class DataStoreObject : Asset
{
    private readonly DataNodes data = new();

    public DataNodes Data => data;

    public void Set(string path, object? value) => data.Set(path, value);
    /// <summary>
    /// Set(path, 5) binds here with T as int, while an argument typed object takes the overload
    /// above.
    /// </summary>
    public void Set<T>(string path, T value) => data.Set(path, value);
    public object? Get(string path) => data.Get(path);
    public T? Get<T>(string path) => data.Get<T>(path);
    public T GetOrDefault<T>(string path, T defaultValue) => data.GetOrDefault(path, defaultValue);
    public bool Has(string path) => data.Has(path);
    public bool Has<T>(string path) => data.Has<T>(path);
    public void Remove(string path) => data.Remove(path);
    public void Clear() => data.Clear();
    public void Notify(string path) => data.Notify(path);
    public void AddListener(string path, Action listener, bool init = false) => data.AddListener(path, listener, init);
    /// <summary>
    /// When left out, defaultValue is default(T): 0 for int, null for string.
    /// </summary>
    public void AddListener<T>(string path, Action<T> listener, bool init = false, T? defaultValue = default) =>
        data.AddListener(path, listener, init, defaultValue);
    public void RemoveListener(string path, Action listener) => data.RemoveListener(path, listener);
    public void RemoveListener<T>(string path, Action<T> listener) => data.RemoveListener(path, listener);
    public bool HasListener(string path, Action listener) => data.HasListener(path, listener);
    public bool HasListener<T>(string path, Action<T> listener) => data.HasListener(path, listener);

    /// <summary>Clears the values whenever the asset is loaded.</summary>
    protected override void OnEnable() => data.Clear();
}
