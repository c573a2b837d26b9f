/*
 * Links this phone's id to the signed-in account or unlinks it, through the iOS or the Android
 * call of PlayFab as IsIos decides. The requests name no account: the current backend session
 * determines it, so they must run after a login and before Login is set to null. Each answer goes
 * to ThrowIfErrorResult, so a refusal surfaces as an exception and a normal return means success.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

// Linking the device to an account.
public partial class AuthenticationManagementService
{
    /// <summary>Unlinks the device from any other account.</summary>
    public FrameTask BindDeviceIdToCurrentAccount() => IsIos ? BindIOSDeviceIdToCurrentAccount() : BindAndroidDeviceIdToCurrentAccount();

    /// <summary>
    /// LogoutAsync calls this on a voluntary logout and absorbs a RequestErrorException, so a
    /// failed unlink doesn't stop the logout.
    /// </summary>
    public FrameTask UnbindDeviceIdFromCurrentAccount() => IsIos ? UnbindIOSDeviceIdFromCurrentAccount() : UnbindAndroidDeviceIdFromCurrentAccount();

    public async FrameTask BindAndroidDeviceIdToCurrentAccount()
    {
        log.Debug("Sending request to link Android Device ID to the currently signed-in account.");
        // ForceLink moves the id here from another account; without it PlayFab refuses an id that
        // is already linked elsewhere.
        ThrowIfErrorResult("LinkAndroidDeviceId", await KelvadiPlayFabAPI.LinkAndroidDeviceId(new()
        {
            AndroidDeviceId = Device.Phone.Id,
            AndroidDevice = Device.Phone.Model,
            OS = Device.Phone.Os,
            ForceLink = true,
        }));
    }

    public async FrameTask BindIOSDeviceIdToCurrentAccount()
    {
        log.Debug("Sending request to link IOS Device ID to the currently signed-in account.");
        ThrowIfErrorResult("LinkIOSDeviceID", await KelvadiPlayFabAPI.LinkIOSDeviceID(new()
        {
            DeviceId = Device.Phone.Id,
            DeviceModel = Device.Phone.Model,
            OS = Device.Phone.Os,
            ForceLink = true,
        }));
    }

    public async FrameTask UnbindAndroidDeviceIdFromCurrentAccount()
    {
        log.Debug("Sending request to unlink Android Device ID from the currently signed-in account.");
        ThrowIfErrorResult("UnlinkAndroidDeviceId", await KelvadiPlayFabAPI.UnlinkAndroidDeviceId(new() { AndroidDeviceId = Device.Phone.Id }));
    }

    public async FrameTask UnbindIOSDeviceIdFromCurrentAccount()
    {
        log.Debug("Sending request to unlink IOS Device ID from the currently signed-in account.");
        ThrowIfErrorResult("UnlinkIOSDeviceID", await KelvadiPlayFabAPI.UnlinkIOSDeviceID(new() { DeviceId = Device.Phone.Id }));
    }
}
