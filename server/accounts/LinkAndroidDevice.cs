namespace Trailvex.Server;

[ClientOperation("LinkAndroidDeviceID")]
internal sealed class LinkAndroidDevice : ICloudFunction<LinkAndroidDeviceIDRequest, LinkAndroidDeviceIDResult>
{
    public FrameTask<LinkAndroidDeviceIDResult> Run(Call call, LinkAndroidDeviceIDRequest request)
    {
        var device = AccountStore.HashDevice(DeviceLogin.Android, request.AndroidDeviceId);
        AccountStore.LinkDevice(call.Sql, DeviceLogin.Android, device, call.Player.TitlePlayerId, request.ForceLink == true, call.Now);
        return FrameTask<LinkAndroidDeviceIDResult>.FromResult(new());
    }
}
