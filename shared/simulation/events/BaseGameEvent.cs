namespace OskelShared.Package.Simulation;

/// <summary>A kind of event that a context can raise. All objects of one class are the same kind.</summary>
public abstract class BaseGameEvent
{
    /// <summary>The kind of context that its actions run on.</summary>
    public abstract Type EventContextType { get; }

    public virtual Type BaseValueType => typeof(IValue);
    public virtual Type[] EventValueTypes => [];

    /// <summary>The description shown to content authors.</summary>
    public abstract string EventDescription { get; }

    /// <summary>Appends an action to the context's actions for this event.</summary>
    public abstract void AddEventAction(object? contextObj, ITrigger? trigger);

    public override bool Equals(object? obj) => obj?.GetType() == GetType();
    public override int GetHashCode() => GetType().GetHashCode();
    public override string ToString() => EventDescription;
}
