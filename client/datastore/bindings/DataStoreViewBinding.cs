namespace Trailvex.Client.Datastore;

/// <summary>
/// Base of the components that show data store values. A binding listens from its first frame until it is destroyed, even while its object is inactive:
/// otherwise one that deactivates its own object could never reactivate it.
/// </summary>
public abstract class DataStoreViewBinding : Component
{
    /// <summary>When false, <see cref="dataStoreObject"/> is used instead of the global store.</summary>
    public bool isGlobal = true;

    public DataStoreObject? dataStoreObject;

    private Action? unsubscribe;

    protected DataStoreObject Store => dataStoreObject!;

    /// <summary>Listens to a path; returns false when there is no path.</summary>
    /// <param name="init">Calls the handler with the current value at once.</param>
    protected bool Follow<T>(string path, Action<T> handler, bool init)
    {
        if (string.IsNullOrWhiteSpace(path))
            return false;
        if (isGlobal)
            dataStoreObject = DataStore.globalDataStoreObject;
        var store = Store;
        unsubscribe += () => store.RemoveListener(path, handler);
        store.AddListener(path, handler, init);
        return true;
    }

    protected override void OnDestroy() => unsubscribe?.Invoke();
}
