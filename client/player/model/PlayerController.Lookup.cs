using Trailvex.Client.Datastore;
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

// The player's profile, cached part by part.
public partial class PlayerController
{
    private static readonly TimeSpan cacheLifeSpan = TimeSpan.FromMinutes(15);

    /// <summary>The cache expiry of each additional statistic, by its id.</summary>
    private readonly Dictionary<string, DateTimeOffset> cachedAdditionalStatisticsExpireTimes = [];

    private DateTimeOffset cachedSettingsExpireTime;
    private DateTimeOffset cachedRoleAndLoadoutExpireTime;
    private DateTimeOffset cachedTopGearExpireTime;
    private DateTimeOffset cachedAssetsExpireTime;
    private DateTimeOffset cachedLevelAndExpExpireTime;
    private DateTimeOffset cachedPlayerStatisticsExpireTime;
    private FrameTask<LookupPlayerProfileResponse?>? cachedLookupLocalPlayerTask;

    private readonly QuietRenewal renewal = new(pause: TimeSpan.FromSeconds(10));

    /// <summary>The last lookup of the local player has failed.</summary>
    private bool isProfileStale;

    /// <summary>Raised when the player's level and experience have come from the backend.</summary>
    public event Action? PlayerLevelRefreshed;

    /// <summary>Raised when the player's role and gear have come from the backend.</summary>
    public event Action? EquippedGearRefreshed;

    /// <summary>One object for the whole session, whose parts are renewed; null until the first lookup.</summary>
    public LookupPlayerProfileResponse? CachedLocalPlayerProfileResponse { get; set; }

    public PlayerProfileSettingsDetail? PlayerSettings => CachedLocalPlayerProfileResponse?.PlayerSettings;

    /// <summary>Whether the last lookup has succeeded.</summary>
    public bool IsProfileCurrent => cachedLookupLocalPlayerTask?.AsTask() is { IsCompletedSuccessfully: true, Result: not null };

    /// <summary>-1 until the first lookup.</summary>
    public int LocalPlayerLevel => CachedLocalPlayerProfileResponse?.PlayerLevel ?? -1;

    /// <inheritdoc cref="LocalPlayerLevel"/>
    public int LocalPlayerExp => CachedLocalPlayerProfileResponse?.PlayerExp ?? -1;

    public async FrameTask RefreshLocalPlayerLevelAndExp() => await LookupLocalPlayerProfile(ignoreCache: true);
    public async FrameTask LookupLocalPlayerLevelAndExp() => await LookupLocalPlayerProfile();
    public async FrameTask RefreshLocalPlayerSettings(bool ignoreCache) => await LookupLocalPlayerProfile(includeSettings: true, ignoreCache: ignoreCache);
    public async FrameTask RefreshLocalPlayerInventory() => await LookupLocalPlayerProfile(includeRoleAndLoadout: true, includeAssets: true, ignoreCache: true);

    /// <summary>Fetches what a run changes, unless it is known already.</summary>
    public async FrameTask LookupRunResults() => await LookupLocalPlayerProfile(includeBasicStatistics: true, includeTopGear: true, includeAssets: true);

    public async FrameTask LookupLocalPlayerInventory() => await LookupLocalPlayerProfile(includeRoleAndLoadout: true, includeAssets: true);

    /// <summary>Fetches any player's profile without caching it. Null when the request fails.</summary>
    /// <param name="titlePlayerId">Null for the local player.</param>
    /// <param name="includeAdditionalStatistics">Ids of statistic definitions.</param>
    public async FrameTask<LookupPlayerProfileResponse?> LookupPlayerProfile(
        bool includeSettings = false,
        bool includeRoleAndLoadout = false,
        bool includeBasicStatistics = false,
        bool includeTopGear = false,
        bool includeAssets = false,
        string? titlePlayerId = null,
        List<string>? includeAdditionalStatistics = null)
    {
        try
        {
            return await PlayerService.Instance.LookupPlayerProfile(
                includeSettings, includeRoleAndLoadout, includeBasicStatistics, includeTopGear, includeAssets, titlePlayerId, includeAdditionalStatistics);
        }
        catch (RequestErrorException e)
        {
            log.FailedToRenew(e, isKnown: CachedLocalPlayerProfileResponse != null);
            return null;
        }
    }

    /// <summary>
    /// Refreshes the requested parts of the local player's cached profile, along with level and experience, and returns it. A failed request leaves the cache
    /// unchanged until <see cref="Update"/> has renewed it; null when nothing was ever cached.
    /// </summary>
    /// <param name="ignoreCache">Fetches even when no part has expired.</param>
    /// <param name="includeAdditionalStatistics">Ids of statistic definitions.</param>
    public async FrameTask<LookupPlayerProfileResponse?> LookupLocalPlayerProfile(
        bool includeSettings = false,
        bool includeRoleAndLoadout = false,
        bool includeBasicStatistics = false,
        bool includeTopGear = false,
        bool includeAssets = false,
        bool ignoreCache = false,
        List<string>? includeAdditionalStatistics = null)
    {
        if (cachedLookupLocalPlayerTask is { IsCompleted: false } running)
        {
            log.Info("Waiting on existing task");
            await running;
            log.Info("Successfully awaited existing task");
        }

        if (!ignoreCache
            && !MustIgnoreCache(includeSettings, includeRoleAndLoadout, includeBasicStatistics, includeTopGear, includeAssets, includeAdditionalStatistics))
        {
            log.Info("Using cached player profile details; skipping lookup.");
            return CachedLocalPlayerProfileResponse;
        }

        var lookup = LookupPlayerProfile(
            includeSettings, includeRoleAndLoadout, includeBasicStatistics, includeTopGear, includeAssets, null, includeAdditionalStatistics);
        cachedLookupLocalPlayerTask = lookup;
        if (await lookup is not { } result)
        {
            isProfileStale = true;
            return CachedLocalPlayerProfileResponse;
        }

        if (CachedLocalPlayerProfileResponse is not { } cached)
        {
            // An empty collection can't be told from one that was never fetched, so mark these parts as expired.
            CachedLocalPlayerProfileResponse = cached = result;
            cachedTopGearExpireTime = default;
            cachedAdditionalStatisticsExpireTimes.Clear();
        }

        var expiry = Time.UtcNow + cacheLifeSpan;
        if (includeSettings)
            KeepSettings(cached, result.PlayerSettings, expiry);

        if (includeRoleAndLoadout)
        {
            cached.RoleAndLoadout = result.RoleAndLoadout;
            cachedRoleAndLoadoutExpireTime = expiry;
            EquippedGearRefreshed?.Invoke();
        }

        if (includeBasicStatistics)
        {
            cached.PlayerStatistics = result.PlayerStatistics;
            cachedPlayerStatisticsExpireTime = expiry;
            cachedAdditionalStatisticsExpireTimes.Clear(); // the same runs change them, and a profile shows both
        }

        foreach (var id in includeAdditionalStatistics ?? [])
        {
            cached.AdditionalPlayerStatistics.SetOrRemove(id, result.AdditionalPlayerStatistics.GetValueOrDefault(id));
            cachedAdditionalStatisticsExpireTimes[id] = expiry;
        }

        if (includeTopGear)
        {
            cached.TopGear = result.TopGear;
            cachedTopGearExpireTime = expiry;
        }

        if (includeAssets)
        {
            cached.Assets = result.Assets;
            cachedAssetsExpireTime = expiry;
            if (!includeTopGear)
                cachedTopGearExpireTime = default; // the gear may have been upgraded
            SetupInventory(cached.Assets);
        }

        KeepLevelAndExp(cached, result.PlayerLevel, result.PlayerExp);
        PlayerLevelRefreshed?.Invoke();
        return cached;
    }

    /// <summary>Whether a requested part is missing or expired. Level and experience are always requested.</summary>
    public bool MustIgnoreCache(
        bool includeSettings = false,
        bool includeRoleAndLoadout = false,
        bool includeBasicStatistics = false,
        bool includeTopGear = false,
        bool includeAssets = false,
        List<string>? includeAdditionalStatistics = null) =>
        CachedLocalPlayerProfileResponse is not { } cached
        || IsTimeExpired(cachedLevelAndExpExpireTime)
        || (includeSettings && (cached.PlayerSettings == null || IsTimeExpired(cachedSettingsExpireTime)))
        || (includeRoleAndLoadout && (cached.RoleAndLoadout == null || IsTimeExpired(cachedRoleAndLoadoutExpireTime)))
        || (includeBasicStatistics && (cached.PlayerStatistics == null || IsTimeExpired(cachedPlayerStatisticsExpireTime)))
        || (includeTopGear && IsTimeExpired(cachedTopGearExpireTime))
        || (includeAssets && (cached.Assets == null || IsTimeExpired(cachedAssetsExpireTime)))
        || (includeAdditionalStatistics ?? []).Exists(id => IsTimeExpired(cachedAdditionalStatisticsExpireTimes.GetValueOrDefault(id)));

    public bool IsTimeExpired(DateTimeOffset expiry) => Time.UtcNow >= expiry;

    /// <summary>Makes the next lookups fetch what a run changes. Until then, the cached values can still be read.</summary>
    public void MarkRunResultsStale() =>
        cachedLevelAndExpExpireTime = cachedPlayerStatisticsExpireTime = cachedTopGearExpireTime = cachedAssetsExpireTime = default;

    public void ResetLocalCache()
    {
        isProfileStale = false;
        CachedLocalPlayerProfileResponse = null;
        cachedLookupLocalPlayerTask = null;
    }

    private async FrameTask<bool> RenewProfile()
    {
        isProfileStale = false;
        await LookupWholeLocalPlayerProfile();
        return !isProfileStale;
    }

    private async FrameTask LookupWholeLocalPlayerProfile() => await LookupLocalPlayerProfile(
        includeSettings: true, includeRoleAndLoadout: true, includeBasicStatistics: true, includeTopGear: true, includeAssets: true, ignoreCache: true);

    private void KeepSettings(LookupPlayerProfileResponse cached, PlayerProfileSettingsDetail? settings, DateTimeOffset expiry)
    {
        cached.PlayerSettings = settings;
        cachedSettingsExpireTime = expiry;
        DataStore.Set(DataPaths.PlayerBaselinePace, PaceValue.FromKilometersPerHour(settings?.BaselinePaceKmh ?? 0));
    }

    private void KeepLevelAndExp(LookupPlayerProfileResponse cached, int level, int exp)
    {
        cached.PlayerLevel = level;
        cached.PlayerExp = exp;
        cachedLevelAndExpExpireTime = Time.UtcNow + cacheLifeSpan;
    }
}
