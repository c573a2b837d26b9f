namespace Trailvex.Client.UI;

/// <summary>Keeps plain objects for the next use. For the main thread only.</summary>
public class ObjectPool<T>(Action<T>? onGet, Action<T>? onRelease) where T : new()
{
    private readonly Stack<T> stack = [];

    /// <summary>How many it has ever made.</summary>
    public int CountAll { get; set; }

    public int CountInactive => stack.Count;
    public int CountActive => CountAll - CountInactive;

    public T Get()
    {
        if (!stack.TryPop(out var element))
        {
            element = new();
            CountAll++;
        }

        onGet?.Invoke(element);
        return element;
    }

    public void Release(T element)
    {
        if (stack.TryPeek(out var top) && ReferenceEquals(top, element))
        {
            // It is kept already: two users must never get it.
            EngineLog.Write(LogKind.Error, "Internal error. Trying to destroy object that is already released to pool.");
            return;
        }

        onRelease?.Invoke(element);
        stack.Push(element);
    }
}
