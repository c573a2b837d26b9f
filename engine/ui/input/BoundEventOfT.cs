namespace Trailvex.Engine;

/// <summary>A <see cref="BoundEvent"/> that passes on a value.</summary>
public sealed class BoundEvent<T>
{
    private readonly ListenerList<Action<T>> listeners;

    public BoundEvent() : this(null) { }

    /// <param name="owner">Named in the log when a listener fails.</param>
    public BoundEvent(EngineObject? owner) => listeners = new(owner);

    public void Bind(Action<T> action) => listeners.Bind(action);
    public void AddListener(Action<T> action) => listeners.Add(action);
    public void RemoveListener(Action<T> action) => listeners.Remove(action);

    /// <summary>Listeners bound by a layout stay.</summary>
    public void RemoveAllListeners() => listeners.Clear();

    public void Invoke(T value) => listeners.Invoke(static (action, value) => action(value), value);
}
