namespace Trailvex.Client.Datastore;

/// <summary>
/// A component that shows values of a data store. It follows them from its first frame until it is destroyed, also
/// while its object is switched off: one that switches its own object off could never switch it on again otherwise.
/// </summary>
public abstract class DataStoreViewBinding : Component
{
    /// <summary>When false, <see cref="dataStoreObject"/> is used instead of the global store.</summary>
    public bool isGlobal = true;

    public DataStoreObject? dataStoreObject;

    private Action? unsubscribe;

    protected DataStoreObject Store => dataStoreObject!;

    /// <summary>Listens to a path; returns false when there is no path.</summary>
    /// 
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
