/*
 * Logs in by Android device id through DeviceLogin.Run; a missing CreateAccount counts as false,
 * so unknown devices are then refused.
 */
namespace Trailvex.Server;

internal sealed class LoginWithAndroidDevice() : OpenFunction<LoginWithAndroidDeviceIDRequest, LoginResult>("LoginWithAndroidDeviceID")
{
    public override Task<LoginResult> Run(Visitor visitor, LoginWithAndroidDeviceIDRequest request) =>
        DeviceLogin.Run(visitor, DeviceLogin.Android, request.AndroidDeviceId, request.CreateAccount == true, request.InfoRequestParameters);
}
