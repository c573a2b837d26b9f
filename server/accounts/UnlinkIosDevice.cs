namespace Trailvex.Server;

[ClientOperation("UnlinkIOSDeviceID")]
internal sealed class UnlinkIosDevice : ICloudFunction<UnlinkIOSDeviceIDRequest, UnlinkIOSDeviceIDResult>
{
    public FrameTask<UnlinkIOSDeviceIDResult> Run(Call call, UnlinkIOSDeviceIDRequest request)
    {
        AccountStore.UnlinkDevice(call.Sql, DeviceLogin.Ios, request.DeviceId, call.Player.TitlePlayerId);
        return FrameTask<UnlinkIOSDeviceIDResult>.FromResult(new());
    }
}
