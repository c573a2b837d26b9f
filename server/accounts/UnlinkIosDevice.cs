/*
 * Passes the iOS device id and the caller's player id to AccountStore.UnlinkDevice, on the
 * transaction that the turn commits.
 */
namespace Trailvex.Server;

internal sealed class UnlinkIosDevice() : PlayerFunction<UnlinkIOSDeviceIDRequest, UnlinkIOSDeviceIDResult>("UnlinkIOSDeviceID")
{
    public override FrameTask<UnlinkIOSDeviceIDResult> Run(Call call, UnlinkIOSDeviceIDRequest request)
    {
        AccountStore.UnlinkDevice(call.Sql, DeviceLogin.Ios, request.DeviceId, call.Player.TitlePlayerId);
        return FrameTask<UnlinkIOSDeviceIDResult>.FromResult(new());
    }
}
