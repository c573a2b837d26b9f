using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>The game's model of the player who is logged in.</summary>
public partial class PlayerController : GameController<PlayerController>, IBootstrapController, IUpdatableController, IDisposableController
{
    public const int PLAYFAB_DISPLAY_NAME_MIN_LENGTH = 3;
    public const int PLAYFAB_DISPLAY_NAME_MAX_LENGTH = 25;

    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerController));

    public AuthenticationManagementController AuthController = null!;

    /// <summary>The item that opens barricades on the map.</summary>
    [RequireAddress] public BaseItemAssetReference PulseItem = null!;

    /// <summary>The unit in which distances are shown.</summary>
    public Units PreferredMeasurement;

    [Authored, RequireAddress] private VirtualCurrencyAssetReference coinsRef = null!;
    [Authored] private string defaultNamePrefix = "";

    private readonly TurnQueue profileFetches = new();

    /// <summary>Raised when <see cref="PlayerProfile"/> has been fetched.</summary>
    public event Action? ProfileUpdated;

    public LoginResult? Login => AuthenticationManagementController.Login;

    /// <summary>The player's id in this game.</summary>
    public string? Id => Login?.EntityToken?.Entity?.Id;

    public string? EntityToken => Login?.EntityToken?.EntityToken;
    public string? SessionTicket => Login?.SessionTicket;
    public string? CurrentDisplayName => AuthController.DisplayName;

    /// <summary>What the backend knows about the account; null until it is fetched.</summary>
    public PlayerProfileModel? PlayerProfile { get; set; }

    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(BootstrappingOperationPhase.Initalizers, LoadCachedAssetReferences, nameof(LoadCachedAssetReferences), 1, false),
        new(BootstrappingOperationPhase.PostLogin, async FrameTask () => await GetEquippedGear(), nameof(GetEquippedGear), 1, false),
        new(
            BootstrappingOperationPhase.Regular,
            async FrameTask () => await GetPlayfabPlayerProfile(retryOnDoesNotExist: true),
            nameof(GetPlayfabPlayerProfile),
            1,
            false),
        new(BootstrappingOperationPhase.Regular, LookupWholeLocalPlayerProfile, nameof(LookupLocalPlayerProfile), 1, false),
    ];

    public void Update()
    {
        if (isProfileStale)
            renewal.TryStart(RenewProfile);
    }

    public async FrameTask Dispose()
    {
        PlayerProfile = null;
        EquippedGearItem = null;
        ResetLocalCache();
        await coinsRef.ReleaseCached();
    }

    /// <summary>Fetches the backend's profile of the player, one fetch at a time.</summary>
    /// <param name="retryOnDoesNotExist">Waits for the profile of an account that has just been made.</param>
    public FrameTask<GetPlayerProfileResult> GetPlayfabPlayerProfile(bool retryOnDoesNotExist) =>
        profileFetches.Run(() => FetchPlayfabPlayerProfile(retryOnDoesNotExist));

    public string GenerateRandomUsername() => defaultNamePrefix + RandomStringUtils.RandomNumeric(4);

    private async FrameTask<GetPlayerProfileResult> FetchPlayfabPlayerProfile(bool retryOnDoesNotExist)
    {
        if (Login is not { } login)
        {
            throw new RequestErrorException(
                nameof(GetPlayfabPlayerProfile),
                PlayFabErrorCode.NotAuthenticated,
                "Client: Trying to fetch the player profile, but there is no login token!");
        }

        var answer = await PlayerService.Instance.GetPlayerProfile(login.PlayFabId, retryOnDoesNotExist);
        PlayerProfile = answer.PlayerProfile;
        ProfileUpdated?.Invoke();
        log.Info($"Fetched player profile <b>{(PlayerProfile?.DisplayName is { Length: > 0 } name ? name : "'NOT SET'")}</b>");
        return answer;
    }

    private async FrameTask LoadCachedAssetReferences() => await coinsRef.LoadCached();
}
