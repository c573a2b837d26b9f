/*
 * Passes the device id and the caller's own player id to AccountStore.UnlinkDevice, on the turn's
 * transaction, so the change commits with the turn.
 */
namespace Trailvex.Server;

internal sealed class UnlinkAndroidDevice() : PlayerFunction<UnlinkAndroidDeviceIDRequest, UnlinkAndroidDeviceIDResult>("UnlinkAndroidDeviceID")
{
    public override FrameTask<UnlinkAndroidDeviceIDResult> Run(Call call, UnlinkAndroidDeviceIDRequest request)
    {
        AccountStore.UnlinkDevice(call.Sql, DeviceLogin.Android, request.AndroidDeviceId, call.Player.TitlePlayerId);
        return FrameTask<UnlinkAndroidDeviceIDResult>.FromResult(new());
    }
}
