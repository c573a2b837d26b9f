namespace Trailvex.Client.UI;

/// <summary>Locked as long as any requester holds it; each holds it once. Both events are raised after the state has changed.</summary>
public class SetLock : Component
{
    private readonly HashSet<object?> _set = [];

    public BoundEvent OnLocked { get; } = new();
    public BoundEvent OnUnlocked { get; } = new();
    public bool IsLocked => _set.Count > 0;
    public bool IsUnlocked => _set.Count == 0;

    /// <summary>False when the requester holds the lock already.</summary>
    public bool Lock(object? requester)
    {
        if (!_set.Add(requester))
            return false;
        if (_set.Count == 1)
            OnLocked.Invoke();
        return true;
    }

    /// <summary>False when the requester does not hold the lock.</summary>
    public bool Unlock(object? requester)
    {
        if (!_set.Remove(requester))
            return false;
        if (_set.Count == 0)
            OnUnlocked.Invoke();
        return true;
    }
}
