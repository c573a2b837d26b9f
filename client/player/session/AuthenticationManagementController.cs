using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>The player's session: login, logout and who is logged in.</summary>
public partial class AuthenticationManagementController
    : GameController<AuthenticationManagementController>, IInitializableController, IDisposableController, IAuthoredCheck
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AuthenticationManagementController));

    private static LoginResult? loginDetails;
    private static LoginIdentityProvider lastLoginIdentityProvider;

    public PlayerCustomDataController CustomDataController = null!;
    public AuthenticationManagementService AuthenticationService = null!;

    /// <summary>Raised at the end of every logout.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent LoggedOut;

    /// <summary>The current session; null when nobody is logged in. It survives a restart to the boot screen.</summary>
    public static LoginResult? Login
    {
        get => loginDetails;
        set
        {
            loginDetails = value;
            if (value == null)
                BackendClient.Session = null;
        }
    }

    public LoginIdentityProvider LastLoginIdentityProvider => lastLoginIdentityProvider;

    /// <summary>The player's id in this game.</summary>
    public string? TitlePlayerId => Login?.EntityToken?.Entity?.Id;

    /// <summary>The account's id at the backend.</summary>
    public string? MasterAccountId => Login?.PlayFabId;

    public string? EntityToken => Login?.EntityToken?.EntityToken;
    public string? SessionTicket => Login?.SessionTicket;
    public string? DisplayName => Login?.InfoResultPayload?.PlayerProfile?.DisplayName;
    public bool AccountHasEmailAndPassword => Login?.InfoResultPayload?.AccountInfo?.PrivateInfo?.Email != null;

    /// <summary>Whether the last player on this device is logged in automatically.</summary>
    public bool IsAutoLoginWithDeviceIdAllowed => OskelPlayerPrefs.HasEverLoggedIn;

    public IEnumerable<string> Check()
    {
        var path = DataStoreBasePath;
        if (path.Length < 3)
            yield return "Datastore path must be at least 3 characters long.";
        if (path.Trim().EndsWith('.'))
            yield return "Datastore path cannot end with a period.";
    }

    public void Initialize() => GameMaster.onApplicationFocus += OnApplicationFocusChanged;

    public FrameTask Dispose()
    {
        GameMaster.onApplicationFocus -= OnApplicationFocusChanged;
        return FrameTask.CompletedTask;
    }

    /// <summary>On regaining focus, checks again whether the e-mail address is verified: the player may have followed the link.</summary>
    public void OnApplicationFocusChanged(bool focus)
    {
        if (focus && AccountHasEmailAndPassword && ThisClientEternalPlayerContext.InstanceExists && !ThisClientEternalPlayerContext.Instance.PlayerVerified)
            OnRefreshPlayerAccountVerificationStatusAsync().Forget();
    }

    public static async FrameTask OnRefreshPlayerAccountVerificationStatusAsync()
    {
        const string name = nameof(OnRefreshPlayerAccountVerificationStatusAsync);
        try
        {
            log.Debug($"{name}: Refreshing player account verification state because player is registered and unverified, and has re-opened the app.");
            if (PlayerController.Instance is { } player)
                await player.GetPlayfabPlayerProfile(retryOnDoesNotExist: true);

            if (ThisClientEternalPlayerContext.Instance.PlayerVerified)
                log.Info($"{name}: Player account is now verified!");
            else
                log.Debug($"{name}: Player account is not verified yet, even after successfully re-checking.");
        }
        catch (RequestErrorException e)
        {
            log.Warn($"{name}: An error response was received while trying to refresh player account verification status. {e.ErrorCode} {e.Message}");
        }
    }
}
