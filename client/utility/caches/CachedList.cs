namespace Trailvex.Client.Utility;

/// <summary>A cached list. Each addition renews its expiry.</summary>
public class CachedList<T>(uint cacheDuration = Cache.DefaultCacheDuration) : Cache(cacheDuration)
{
    protected List<T> list = [];

    public virtual IReadOnlyList<T> List => list;

    public virtual void Add(T element)
    {
        list.Add(element);
        Timestamp = Time.UtcNow;
    }

    public virtual void AddRange(IEnumerable<T> range)
    {
        list.AddRange(range);
        Timestamp = Time.UtcNow;
    }

    /// <summary>Adds it unless an equal one is there.</summary>
    public virtual void AddUnique(T element)
    {
        if (!list.Contains(element))
            Add(element);
    }

    public virtual void Set(IEnumerable<T> elements)
    {
        list = [.. elements];
        Timestamp = Time.UtcNow;
    }

    public virtual void Remove(T element) => list.Remove(element);

    /// <summary>An emptied list stays fresh twice as long.</summary>
    public virtual void Clear()
    {
        list.Clear();
        Timestamp = Time.UtcNow + TimeSpan.FromSeconds(cacheDuration);
    }
}
