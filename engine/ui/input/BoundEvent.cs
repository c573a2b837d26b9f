namespace Trailvex.Engine;

/// <summary>An event of a control. Layouts bind permanent listeners; code adds and removes others at runtime.</summary>
public sealed class BoundEvent
{
    private readonly ListenerList<Action> listeners;

    public BoundEvent() : this(null) { }

    /// <param name="owner">Named in the log when a listener fails.</param>
    public BoundEvent(EngineObject? owner) => listeners = new(owner);

    public void Bind(Action action) => listeners.Bind(action);
    public void AddListener(Action action) => listeners.Add(action);
    public void RemoveListener(Action action) => listeners.Remove(action);

    /// <summary>Listeners bound by a layout stay.</summary>
    public void RemoveAllListeners() => listeners.Clear();

    public void Invoke() => listeners.Invoke(static (action, _) => action(), 0);
}
