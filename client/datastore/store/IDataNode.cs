namespace Trailvex.Client.Datastore;

/// <summary>One observable value of a data store, whatever its type.</summary>
public interface IDataNode
{
    object? Data { get; set; }

    void AddListener<T>(Action<T> listener);
    void RemoveListener<T>(Action<T> listener);
    bool HasListener<T>(Action<T> listener);
    void AddListener(Action listener);
    void RemoveListener(Action listener);
    bool HasListener(Action listener);

    /// <summary>The current listeners, in the order of their registration.</summary>
    List<Delegate> GetAllListeners();

    void NotifyListeners();
    Type GetDataType();
}
