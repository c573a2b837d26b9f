namespace Trailvex.Server;

[ClientOperation("LoginWithIOSDeviceID")]
internal sealed class LoginWithIosDevice : IOpenFunction<LoginWithIOSDeviceIDRequest, LoginResult>
{
    public Task<LoginResult> Run(Visitor visitor, LoginWithIOSDeviceIDRequest request) =>
        DeviceLogin.Run(visitor, DeviceLogin.Ios, request.DeviceId, request.CreateAccount == true, request.InfoRequestParameters);
}
