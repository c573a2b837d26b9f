/*
 * Maps each path to a node that holds its value and listeners. Writing or subscribing creates the
 * node, while reading does not, so a listener may come before the first value. Writes notify
 * listeners synchronously, before Set returns. Removing a path discards its node, so earlier
 * subscribers hear nothing of later writes, which go to a new one.
 */
namespace Trailvex.Client.Datastore;

/// <summary>The table of one data store: a node for every path that was written or listened to.</summary>
public class DataNodes
{
    private readonly Dictionary<string, IDataNode> dataNodes = [];

    public IReadOnlyDictionary<string, IDataNode> Nodes => dataNodes;

    public void Set(string path, object? value)
    {
        var node = GetOrCreate(path);
        // The Data setter ignores an unchanged reference, so that case is notified by hand; either
        // branch notifies once.
        if (ReferenceEquals(node.Data, value))
            node.NotifyListeners();
        else
            node.Data = value;
    }

    /// <summary>
    /// Boxing makes a new object for each number or flag, so writing 5 over 5 still notifies. A
    /// null over null does not.
    /// </summary>
    public void Set<T>(string path, T value) => GetOrCreate(path).Data = value;

    public object? Get(string path) => dataNodes.TryGetValue(path, out var node) ? node.Data : null;

    /// <summary>
    /// Unboxing needs the exact type: a stored int can be read as int or int?, but as long it
    /// throws. A null value gives the default.
    /// </summary>
    public T? Get<T>(string path) => Get(path) is { } value ? (T)value : default;

    public T GetOrDefault<T>(string path, T defaultValue) => Get(path) is { } value ? (T)value : defaultValue;

    public bool Has(string path) => dataNodes.ContainsKey(path);

    /// <summary>The type argument is ignored.</summary>
    public bool Has<T>(string path) => Has(path);

    public void Remove(string path) => dataNodes.Remove(path);

    public void Clear() => dataNodes.Clear();

    /// <summary>
    /// Unlike the reads, this throws KeyNotFoundException for a path that has no node.
    /// </summary>
    public void Notify(string path) => dataNodes[path].NotifyListeners();

    public void AddListener(string path, Action listener, bool init = false)
    {
        var node = GetOrCreate(path);
        node.AddListener(listener);
        if (init)
            node.NotifyListeners();
    }

    /// <param name="defaultValue">Has no effect: a path without a value notifies with the default of its type.</param>
    public void AddListener<T>(string path, Action<T> listener, bool init = false, T? defaultValue = default)
    {
        var node = GetOrCreate(path);
        // Added before the notification, so that the new listener receives the current value too.
        node.AddListener(listener);
        if (init)
            node.NotifyListeners();
    }

    public void RemoveListener(string path, Action listener)
    {
        if (dataNodes.TryGetValue(path, out var node))
            node.RemoveListener(listener);
    }

    public void RemoveListener<T>(string path, Action<T> listener)
    {
        // Unsubscribing after Remove or Clear finds no node and does nothing.
        if (dataNodes.TryGetValue(path, out var node))
            node.RemoveListener(listener);
    }

    public bool HasListener(string path, Action listener) => dataNodes.TryGetValue(path, out var node) && node.HasListener(listener);

    public bool HasListener<T>(string path, Action<T> listener) => dataNodes.TryGetValue(path, out var node) && node.HasListener(listener);

    private IDataNode GetOrCreate(string path)
    {
        // Nodes hold object, so a path may change type between writes; a mismatch shows only when
        // a reader or listener casts.
        if (!dataNodes.TryGetValue(path, out var node))
            dataNodes.Add(path, node = new DataNode<object>(path));
        return node;
    }
}
