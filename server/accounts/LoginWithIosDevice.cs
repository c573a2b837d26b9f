/*
 * Logs in by iOS device id through DeviceLogin.Run, creating a player only if CreateAccount is
 * true.
 */
namespace Trailvex.Server;

internal sealed class LoginWithIosDevice() : OpenFunction<LoginWithIOSDeviceIDRequest, LoginResult>("LoginWithIOSDeviceID")
{
    public override Task<LoginResult> Run(Visitor visitor, LoginWithIOSDeviceIDRequest request) =>
        DeviceLogin.Run(visitor, DeviceLogin.Ios, request.DeviceId, request.CreateAccount == true, request.InfoRequestParameters);
}
