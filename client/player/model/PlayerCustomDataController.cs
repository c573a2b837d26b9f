using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>
/// The player's user data, stored on the backend. It is fetched once after login; writes apply locally at once and are sent in the background.
/// </summary>
public partial class PlayerCustomDataController : GameController<PlayerCustomDataController>, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerCustomDataController));

    /// <summary>The backoff increment after each rate-limited request, in seconds.</summary>
    [Authored] private float rateLimitTime;

    [Authored] private PlayerCustomDataService playerDataService = null!;

    private readonly TurnQueue updates = new();

    /// <summary>Null until it is fetched.</summary>
    public GetUserDataResult? CurrentUserData { get; set; }

    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(BootstrappingOperationPhase.PostLogin, async FrameTask () => await GetUserData(), nameof(GetUserData), 1, false),
        new(BootstrappingOperationPhase.Regular, SetupCollectionsAsync, nameof(SetupCollections), 1, false),
    ];

    /// <summary>Clears the cached data but keeps pending writes.</summary>
    public FrameTask Dispose()
    {
        CurrentUserData = null;
        CompletedTutorials = null;
        return FrameTask.CompletedTask;
    }

    /// <param name="keys">Null means all.</param>
    public async FrameTask<GetUserDataResult> GetUserData(List<string>? keys = null)
    {
        try
        {
            var data = await playerDataService.GetUserData(keys);
            CurrentUserData = data;
            log.Info($"Fetched custom data on player profile: Version - {data.DataVersion} with {data.Data?.Count ?? 0} keys");
            return data;
        }
        catch (RequestErrorException e)
        {
            log.Error("Error requesting custom data from player profile.", e);
            throw;
        }
    }

    public string? GetCurrentUserData(string key) => CurrentUserData?.Data?.GetValueOrDefault(key)?.Value;

    /// <param name="defaultValue">The value of a missing key.</param>
    public T GetCurrentUserData<T>(string key, Func<string, T> convert, T defaultValue) => GetCurrentUserData(key) is { } text ? convert(text) : defaultValue;

    public FrameTask UpdateUserData(string key, string? value) => UpdateUserData(new() { [key] = value }, UserDataPermission.Private);

    /// <summary>Completes when the data is saved or has failed for good. Rate-limited and lost requests are retried without limit.</summary>
    public async FrameTask UpdateUserData(Dictionary<string, string?> data, UserDataPermission permission, List<string>? keysToRemove = null)
    {
        if (CurrentUserData is not { } current)
        {
            GameSession.Token.ThrowIfCancellationRequested(); // a restart has dropped the data
            log.Fatal("User Data must be fetched before updated", new UnhandledGameStateException(nameof(UpdateUserData)));
            return;
        }

        var records = current.Data ??= [];
        foreach (var (key, value) in data)
        {
            if (records.TryGetValue(key, out var known))
                known.Value = value;
            else
                records[key] = new() { Value = value, Permission = permission, LastUpdated = Time.UtcNow.UtcDateTime };
        }

        var player = AuthenticationManagementController.Instance.TitlePlayerId;
        await updates.Run(() => InternalUpdateUserData(player, data, permission, keysToRemove));
    }

    private async FrameTask InternalUpdateUserData(string? player, Dictionary<string, string?> data, UserDataPermission permission, List<string>? keysToRemove)
    {
        // The wait may outlast the login.
        for (var attempt = 1; player != null && player == AuthenticationManagementController.Instance.TitlePlayerId; attempt++)
        {
            try
            {
                await playerDataService.UpdateUserData(data, permission, keysToRemove);
                log.Debug($"Updated {data.Count} keys after {attempt} attempt.");
                return;
            }
            catch (OperationCanceledException)
            {
                // The session ended during the request; the same player may have logged in again.
            }
            catch (RequestErrorException refusal) when (
                refusal.IsConnectionLost || refusal.ErrorCode is PlayFabErrorCode.ServiceUnavailable or PlayFabErrorCode.DataUpdateRateExceeded)
            {
                var retry = $"Will try again shortly. This was attempt number {attempt}.";
                if (refusal.IsConnectionLost)
                    log.Warn($"The user data could not be saved: {refusal.Message} {retry}");
                else if (refusal.ErrorCode == PlayFabErrorCode.ServiceUnavailable)
                    log.Debug($"API returned conflict error. {retry}");
                else
                    log.Debug($"API data update rate exceeded. {retry}");
                await FrameTask.Delay(TimeSpan.FromSeconds(refusal.Error?.RetryAfterSeconds ?? rateLimitTime * (attempt + 1)));
            }
            catch (RequestErrorException refusal)
            {
                log.FatalUnsupported(refusal);
                return;
            }
        }
        log.Info($"Dropped an update of {data.Count} keys, since its player has logged out.");
    }
}
