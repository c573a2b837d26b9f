namespace Trailvex.Client.UI;

/// <summary>A counting lock: locked until every <see cref="Lock"/> has had its <see cref="Unlock"/>. Both events are raised before the state changes.</summary>
public class CountLock
{
    private int count;

    public BoundEvent OnLocked { get; } = new();
    public BoundEvent OnUnlocked { get; } = new();
    public bool IsLocked => count != 0;
    public bool IsUnlocked => count == 0;

    public void Lock()
    {
        if (count == 0)
            OnLocked.Invoke();
        count++;
    }

    public void Unlock()
    {
        if (count < 1)
        {
            EngineLog.Write(LogKind.Error, "Unlock called too many times!");
            return;
        }

        if (count == 1)
            OnUnlocked.Invoke();
        count--;
    }
}
