namespace Trailvex.Client.Utility;

/// <summary>Base of the caches: tracks when the content expires.</summary>
public class Cache(uint cacheDuration = Cache.DefaultCacheDuration)
{
    /// <summary>In seconds.</summary>
    public const uint DefaultCacheDuration = 300;

    protected readonly uint cacheDuration = cacheDuration;

    /// <summary>When the content was last refreshed.</summary>
    public DateTimeOffset Timestamp { get; protected set; } = Time.UtcNow;

    public virtual bool IsValid() => Time.UtcNow - Timestamp < TimeSpan.FromSeconds(cacheDuration);
}
