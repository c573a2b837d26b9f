namespace Trailvex.Server;

[ClientOperation("UnlinkAndroidDeviceID")]
internal sealed class UnlinkAndroidDevice : ICloudFunction<UnlinkAndroidDeviceIDRequest, UnlinkAndroidDeviceIDResult>
{
    public FrameTask<UnlinkAndroidDeviceIDResult> Run(Call call, UnlinkAndroidDeviceIDRequest request)
    {
        AccountStore.UnlinkDevice(call.Sql, DeviceLogin.Android, request.AndroidDeviceId, call.Player.TitlePlayerId);
        return FrameTask<UnlinkAndroidDeviceIDResult>.FromResult(new());
    }
}
