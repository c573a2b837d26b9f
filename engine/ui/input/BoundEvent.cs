namespace Trailvex.Engine;

/// <summary>An event of a control. Layouts bind to it for good; code adds and removes listeners while the game runs.</summary>
public sealed class BoundEvent
{
    private readonly ListenerList<Action> listeners;

    public BoundEvent() : this(null) { }

    /// <param name="owner">Named in the log when a listener fails.</param>
    public BoundEvent(EngineObject? owner) => listeners = new(owner);

    public void Bind(Action action) => listeners.Bind(action);
    public void AddListener(Action action) => listeners.Add(action);
    public void RemoveListener(Action action) => listeners.Remove(action);

    /// <summary>What a layout bound stays.</summary>
    public void RemoveAllListeners() => listeners.Clear();

    public void Invoke() => listeners.Invoke(static (action, _) => action(), 0);
}
