/*
 * Lends out objects and takes them back: Get removes a pooled object, or calls the factory when
 * none is left.
 */
using System.Collections.Concurrent;

namespace OskelShared.Package.Utils;

/// <summary>A thread-safe object pool.</summary>
public class SimpleObjectPool<T>(Func<T> objectFactory) where T : class
{
    private readonly Func<T> objectFactory = objectFactory ?? throw new ArgumentNullException(nameof(objectFactory));
    /// <summary>
    /// Keys compare by reference, so equal but distinct objects can both be pooled.
    /// </summary>
    private readonly ConcurrentDictionary<T, byte> bag = new(ReferenceEqualityComparer.Instance);

    public T Get()
    {
        while (!bag.IsEmpty)
        {
            foreach (var (pooled, _) in bag)
            {
                // Another thread may have taken this object since the loop reached it; only the
                // caller whose removal succeeds gets it.
                if (bag.TryRemove(pooled, out _))
                    return pooled;
            }
        }

        return objectFactory();
    }

    /// <summary>Returns an object to the pool. Returning it twice has no effect.</summary>
    public void Return(T? item)
    {
        if (item is not null)
            bag.TryAdd(item, 0);
    }
}
