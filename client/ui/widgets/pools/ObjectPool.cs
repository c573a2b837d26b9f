namespace Trailvex.Client.UI;

/// <summary>A pool of plain objects. Not thread-safe: use it on the main thread only.</summary>
public class ObjectPool<T>(Action<T>? onGet, Action<T>? onRelease) where T : new()
{
    private readonly Stack<T> stack = [];

    /// <summary>The number of objects that the pool has created.</summary>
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
            // A double release: pooling it twice would hand it to two callers.
            EngineLog.Write(LogKind.Error, "Internal error. Trying to destroy object that is already released to pool.");
            return;
        }

        onRelease?.Invoke(element);
        stack.Push(element);
    }
}
