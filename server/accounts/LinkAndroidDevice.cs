/*
 * Links an Android device to the calling player, within that player's call.
 */
namespace Trailvex.Server;

internal sealed class LinkAndroidDevice() : PlayerFunction<LinkAndroidDeviceIDRequest, LinkAndroidDeviceIDResult>("LinkAndroidDeviceID")
{
    public override FrameTask<LinkAndroidDeviceIDResult> Run(Call call, LinkAndroidDeviceIDRequest request)
    {
        var device = AccountStore.HashDevice(DeviceLogin.Android, request.AndroidDeviceId);
        // Only an explicit true takes the device from another player; null counts as false.
        AccountStore.LinkDevice(call.Sql, DeviceLogin.Android, device, call.Player.TitlePlayerId, request.ForceLink == true, call.Now);
        return FrameTask<LinkAndroidDeviceIDResult>.FromResult(new());
    }
}
