namespace Trailvex.Client.Datastore;

/// <summary>A test of values in the global data store, to be combined freely.</summary>
public abstract class Condition
{
    public abstract bool Evaluate();

    /// <summary>Subscribes a callback that is called whenever the result may have changed.</summary>
    public abstract void AddListeners(Action callback);

    public abstract void RemoveListeners(Action callback);
}
