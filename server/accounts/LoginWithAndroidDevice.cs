namespace Trailvex.Server;

[ClientOperation("LoginWithAndroidDeviceID")]
internal sealed class LoginWithAndroidDevice : IOpenFunction<LoginWithAndroidDeviceIDRequest, LoginResult>
{
    public Task<LoginResult> Run(Visitor visitor, LoginWithAndroidDeviceIDRequest request) =>
        DeviceLogin.Run(visitor, DeviceLogin.Android, request.AndroidDeviceId, request.CreateAccount == true, request.InfoRequestParameters);
}
