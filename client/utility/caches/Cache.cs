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

/// <summary>Knows how long what it holds is fresh.</summary>
public class Cache(uint cacheDuration = Cache.DefaultCacheDuration)
{
    /// <summary>In seconds.</summary>
    public const uint DefaultCacheDuration = 300;

    protected readonly uint cacheDuration = cacheDuration;

    /// <summary>When the content was last refreshed.</summary>
    public DateTimeOffset Timestamp { get; protected set; } = Time.UtcNow;

    public virtual bool IsValid() => Time.UtcNow - Timestamp < TimeSpan.FromSeconds(cacheDuration);
}
