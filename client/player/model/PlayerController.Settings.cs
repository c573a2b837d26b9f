using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Client.Player;

// The player's paces.
public partial class PlayerController
{
    /// <summary>Changes the given settings and returns all of them. Null when the request fails.</summary>
    /// <param name="request">Null changes nothing.</param>
    public async FrameTask<PlayerProfileSettingsDetail?> UpdatePlayerSettings(UpdatePlayerProfileSettingsRequest? request)
    {
        if (request == null)
        {
            await RefreshLocalPlayerSettings(ignoreCache: false);
            return PlayerSettings;
        }

        try
        {
            var settings = await PlayerService.Instance.UpdatePlayerProfileSettings(request);
            var profile = CachedLocalPlayerProfileResponse;
            if (profile == null && cachedLookupLocalPlayerTask is { } lookup)
                profile = await lookup;
            if (profile != null)
                KeepSettings(profile, settings, Time.UtcNow + cacheLifeSpan);
            return settings;
        }
        catch (RequestErrorException e)
        {
            if (e.ErrorCode == PlayFabErrorCode.InvalidParams)
                log.Error($"Invalid profile settings value specified: {e.Message}");
            PushGenericErrorToast(e);
            return null;
        }
    }

    /// <summary>Sets the baseline pace and the fast and slow paces derived from it. Null when the request fails.</summary>
    public FrameTask<PlayerProfileSettingsDetail?> UpdatePlayerPaceSettings(PaceValue baselinePace)
    {
        var (fastPace, slowPace) = PaceConfigurationController.Instance.GetFastAndSlowPaceValues(baselinePace);
        return UpdatePlayerPaceSettings(baselinePace, fastPace, slowPace);
    }

    /// <inheritdoc cref="UpdatePlayerPaceSettings(PaceValue)"/>
    public FrameTask<PlayerProfileSettingsDetail?> UpdatePlayerPaceSettings(
        PaceValue baselinePace,
        PaceValue fastPace,
        PaceValue slowPace) => UpdatePlayerSettings(new()
        {
            BaselinePaceKmh = baselinePace.KilometersPerHour,
            FastPaceKmh = fastPace.KilometersPerHour,
            SlowPaceKmh = slowPace.KilometersPerHour,
        });
}
