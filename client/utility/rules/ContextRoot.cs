namespace Trailvex.Client.Utility;

/// <summary>Announces a context of the rules engine to the bindings below it.</summary>
public abstract class ContextRoot<T> : Component where T : class
{
    /// <summary>Raised each time the context is set, also to the one before.</summary>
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
