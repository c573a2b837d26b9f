namespace Trailvex.Client.Utility;

/// <summary>Provides a rules-engine context to the bindings below it.</summary>
public abstract class ContextRoot<T> : Component where T : class
{
    /// <summary>Raised each time the context is set, even to the same value.</summary>
    internal DistinctSubscriberActionEvent<T?> OnContextUpdated;

    protected T? Context
    {
        get;
        set
        {
            field = value;
            OnContextUpdated.Invoke(value);
        }
    }
}
