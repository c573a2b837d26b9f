/*
 * Sends the login and display name requests to PlayFab and returns the result, or throws if the
 * answer is an error. LoginWithDeviceId chooses the platform's call, and the three logins request
 * the same account data and finish in GetLoginResultOrThrow. Nothing is stored here: the caller
 * has to put the returned LoginResult into the controller's Login.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

/// <summary>Makes the backend calls of the session.</summary>
public partial class AuthenticationManagementService : GameService<AuthenticationManagementService>
{
    private const int IosCode = 8;

    private static readonly ILog log = LogManager.GetLogger(nameof(AuthenticationManagementService));

    /// <summary>
    /// Every platform code other than IosCode takes the Android calls, here and when linking
    /// devices.
    /// </summary>
    internal static bool IsIos => Device.App.PlatformCode == IosCode;

    /// <summary>Creates an account when this device has none.</summary>
    public FrameTask<LoginResult> LoginWithDeviceId() => IsIos ? LoginWithIOSDeviceId() : LoginWithAndroidDeviceId();

    public async FrameTask<LoginResult> LoginWithAndroidDeviceId()
    {
        log.Debug("Sending login request with Android Device ID");
        return GetLoginResultOrThrow("LoginWithAndroidDeviceIDAsync", await KelvadiPlayFabAPI.LoginWithAndroidDeviceIDAsync(new()
        {
            AndroidDeviceId = Device.Phone.Id,
            AndroidDevice = Device.Phone.Model,
            OS = Device.Phone.Os,
            CreateAccount = true,
            InfoRequestParameters = CreateInfoRequestParameters(),
        }));
    }

    public async FrameTask<LoginResult> LoginWithIOSDeviceId()
    {
        log.Debug("Sending login request with IOS Device ID");
        // The same request as for Android, but this API names the fields DeviceId and DeviceModel.
        return GetLoginResultOrThrow("LoginWithIOSDeviceIDAsync", await KelvadiPlayFabAPI.LoginWithIOSDeviceIDAsync(new()
        {
            DeviceId = Device.Phone.Id,
            DeviceModel = Device.Phone.Model,
            OS = Device.Phone.Os,
            CreateAccount = true,
            InfoRequestParameters = CreateInfoRequestParameters(),
        }));
    }

    public async FrameTask<LoginResult> LoginWithEmailAndPassword(string emailAddress, string password)
    {
        log.Debug("Sending login request with email and password.");
        // Has no CreateAccount, unlike the device logins: an unknown address is an error, which
        // GetLoginFailureReason translates for the player.
        return GetLoginResultOrThrow("LoginWithEmailAndPasswordAsync", await KelvadiPlayFabAPI.LoginWithEmailAndPasswordAsync(new()
        {
            Email = emailAddress,
            Password = password,
            TitleId = PlayFabSettings.TitleId,
            InfoRequestParameters = CreateInfoRequestParameters(),
        }));
    }

    public async FrameTask<UpdateUserTitleDisplayNameResult> UpdateUserDisplayName(string displayName)
    {
        log.Debug("Sending request to update the player's display name on their currently signed-in account.");
        var answer = await KelvadiPlayFabAPI.UpdateUserTitleDisplayNameAsync(new() { DisplayName = displayName });
        // Throws on an error, so the success line below is logged only for a name the backend has
        // accepted. The new name is in the result; Login isn't changed here.
        var result = ResultOrThrow("UpdateUserTitleDisplayNameAsync", answer);
        log.Debug("Successfully updated the player's display name.");
        return result;
    }

    /// <summary>
    /// For calls where only failure matters, such as linking a device; the result is dropped.
    /// </summary>
    public void ThrowIfErrorResult<T>(string functionName, PlayFabResult<T> playFabResult) where T : class => ResultOrThrow(functionName, playFabResult);

    /// <summary>
    /// Without these flags the login result would lack the account info and the profile.
    /// DisplayName would then be null, AccountHasEmailAndPassword false, and the device would look
    /// unbound after each login.
    /// </summary>
    public static GetPlayerCombinedInfoRequestParams CreateInfoRequestParameters() => new() { GetUserAccountInfo = true, GetPlayerProfile = true };

    public LoginResult GetLoginResultOrThrow(string functionName, PlayFabResult<LoginResult> playFabResult)
    {
        var login = ResultOrThrow(functionName, playFabResult);
        log.Debug("Login was successful.");
        return login;
    }
}
