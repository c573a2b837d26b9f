using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>A list that is fresh for a while after each addition.</summary>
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
