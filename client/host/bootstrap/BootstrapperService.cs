/*
 * Signs the player in to PlayFab with the phone's own id, through the Android or the iOS call, and
 * passes either answer through one shared check that gives the login or throws.
 */
namespace Trailvex.Client.Host;

/// <summary>Logs the device in.</summary>
public class BootstrapperService : GameService<BootstrapperService>
{
    /// <summary>
    /// CreateAccount lets an unknown device id register instead of failing.
    /// </summary>
    public async FrameTask<LoginResult> LoginWithAndroidDeviceID() => GetLoginOrThrow(await KelvadiPlayFabAPI.LoginWithAndroidDeviceIDAsync(new()
    {
        AndroidDeviceId = Device.Phone.Id,
        AndroidDevice = Device.Phone.Model,
        OS = Device.Phone.Os,
        CreateAccount = true,
    }));

    public async FrameTask<LoginResult> LoginWithIOSDeviceID() => GetLoginOrThrow(await KelvadiPlayFabAPI.LoginWithIOSDeviceIDAsync(new()
    {
        DeviceId = Device.Phone.Id,
        DeviceModel = Device.Phone.Model,
        OS = Device.Phone.Os,
        CreateAccount = true,
    }));

    private LoginResult GetLoginOrThrow(PlayFabResult<LoginResult> answer) => ResultOrThrow("LoginWithCustomIDAsync", answer);
}
