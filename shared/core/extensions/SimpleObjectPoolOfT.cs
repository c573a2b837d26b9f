using System.Collections.Concurrent;

namespace OskelShared.Package.Utils;

/// <summary>Hands returned objects out again. Any thread may use it.</summary>
public class SimpleObjectPool<T>(Func<T> objectFactory) where T : class
{
    private readonly Func<T> objectFactory = objectFactory ?? throw new ArgumentNullException(nameof(objectFactory));
    private readonly ConcurrentDictionary<T, byte> bag = new(ReferenceEqualityComparer.Instance);

    public T Get()
    {
        while (!bag.IsEmpty)
        {
            foreach (var (pooled, _) in bag)
            {
                if (bag.TryRemove(pooled, out _))
                    return pooled;
            }
        }

        return objectFactory();
    }

    /// <summary>Takes an object back; one that is here already stays here once.</summary>
    public void Return(T? item)
    {
        if (item is not null)
            bag.TryAdd(item, 0);
    }
}
