namespace Trailvex.Server;

[ClientOperation("LinkIOSDeviceID")]
internal sealed class LinkIosDevice : ICloudFunction<LinkIOSDeviceIDRequest, LinkIOSDeviceIDResult>
{
    public FrameTask<LinkIOSDeviceIDResult> Run(Call call, LinkIOSDeviceIDRequest request)
    {
        var device = AccountStore.HashDevice(DeviceLogin.Ios, request.DeviceId);
        AccountStore.LinkDevice(call.Sql, DeviceLogin.Ios, device, call.Player.TitlePlayerId, request.ForceLink == true, call.Now);
        return FrameTask<LinkIOSDeviceIDResult>.FromResult(new());
    }
}
