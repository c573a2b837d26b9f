using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>
/// The small facts that follow a player from device to device. They are fetched once after the login; what is written shows
/// at once and reaches the backend as soon as it lets it.
/// </summary>
public partial class PlayerCustomDataController : GameController<PlayerCustomDataController>, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerCustomDataController));

    /// <summary>The seconds by which each wait for a busy backend is longer than the one before.</summary>
    [Authored] private float rateLimitTime;

    [Authored] private PlayerCustomDataService playerDataService = null!;

    private readonly TurnQueue updates = new();

    /// <summary>None until it is fetched.</summary>
    public GetUserDataResult? CurrentUserData { get; set; }

    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(BootstrappingOperationPhase.PostLogin, async FrameTask () => await GetUserData(), nameof(GetUserData), 1, false),
        new(BootstrappingOperationPhase.Regular, SetupCollectionsAsync, nameof(SetupCollections), 1, false),
    ];

    /// <summary>Forgets the player's data, but not what is still to be written.</summary>
    public FrameTask Dispose()
    {
        CurrentUserData = null;
        CompletedTutorials = null;
        return FrameTask.CompletedTask;
    }

    /// <param name="keys">None means all.</param>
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

    /// <summary>Ends when the backend has the data, or will never have it. A busy backend is asked again, however long it takes.</summary>
    public async FrameTask UpdateUserData(Dictionary<string, string?> data, UserDataPermission permission, List<string>? keysToRemove = null)
    {
        if (CurrentUserData is not { } current)
        {
            if (BootstrapperController.InstanceExists && BootstrapperController.Instance.IsRestarting)
                throw new OperationCanceledException("A restart has dropped the user data.");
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
                // The session ended under way; the same player may be back.
            }
            catch (RequestErrorException refusal) when (refusal.ErrorCode is PlayFabErrorCode.ServiceUnavailable or PlayFabErrorCode.DataUpdateRateExceeded)
            {
                var reason = refusal.ErrorCode == PlayFabErrorCode.ServiceUnavailable ? "API returned conflict error" : "API data update rate exceeded";
                log.Debug($"{reason}. Will try again shortly. This was attempt number {attempt}.");
                await FrameTask.Delay(TimeSpan.FromSeconds(refusal.Error?.RetryAfterSeconds ?? rateLimitTime * (attempt + 1)));
            }
            catch (RequestErrorException refusal)
            {
                log.Fatal("Unsupported", new UnhandledRequestErrorException(refusal));
                return;
            }
        }
        log.Info($"Dropped an update of {data.Count} keys, since its player has logged out.");
    }
}
