namespace Trailvex.Client.Datastore;

/// <param name="name">The path, for error texts; a node without one names itself.</param>
public class DataNode<T>(string? name = null) : IDataNode
{
    private readonly List<DataListener> listeners = [];
    private readonly string name = name ?? Guid.NewGuid().ToString();
    private T? data;

    /// <summary>Setting it notifies the listeners when the reference changes, even to an equal object.</summary>
    public T? Data
    {
        get => data;
        set
        {
            if (ReferenceEquals(data, value))
                return;
            data = value;
            NotifyListeners();
        }
    }

    object? IDataNode.Data
    {
        get => Data;
        set => Data = (T?)value;
    }

    public void AddListener<T1>(Action<T1> listener)
    {
        ArgumentNullException.ThrowIfNull(listener);
        listeners.Add(new(listener, () => listener(DataAs<T1>()!)));
    }

    public void AddListener(Action listener)
    {
        ArgumentNullException.ThrowIfNull(listener);
        listeners.Add(new(listener, listener));
    }

    public void RemoveListener<T1>(Action<T1> listener) => Remove(listener);
    public void RemoveListener(Action listener) => Remove(listener);
    public bool HasListener<T1>(Action<T1> listener) => Has(listener);
    public bool HasListener(Action listener) => Has(listener);
    public List<Delegate> GetAllListeners() => [.. listeners.Select(listener => listener.Handler)];
    public Type GetDataType() => typeof(T);

    /// <summary>Iterates the live list: listeners may be added or removed meanwhile.</summary>
    public void NotifyListeners()
    {
        for (var i = 0; i < listeners.Count; i++)
            listeners[i].Notify();
    }

    private bool Has(Delegate handler) => listeners.Exists(listener => listener.Handler.Equals(handler));

    private void Remove(Delegate handler) => listeners.RemoveAll(listener => listener.Handler.Equals(handler));

    /// <summary>Casts as <see cref="DataNodes.Get{T}"/> does, which also reads an enumeration as a number.</summary>
    private T1? DataAs<T1>()
    {
        try
        {
            return data is null ? default : (T1)(object)data;
        }
        catch (InvalidCastException e)
        {
            throw new ArgumentException($"A listener of {name} takes a {typeof(T1).Name}, but the value is a {data!.GetType().Name}.", e);
        }
    }
}
