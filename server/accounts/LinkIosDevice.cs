/*
 * Links an iOS device to the calling player, within that player's call.
 */
namespace Trailvex.Server;

internal sealed class LinkIosDevice() : PlayerFunction<LinkIOSDeviceIDRequest, LinkIOSDeviceIDResult>("LinkIOSDeviceID")
{
    public override FrameTask<LinkIOSDeviceIDResult> Run(Call call, LinkIOSDeviceIDRequest request)
    {
        var device = AccountStore.HashDevice(DeviceLogin.Ios, request.DeviceId);
        // Without an explicit true, a device that belongs to another player is refused.
        AccountStore.LinkDevice(call.Sql, DeviceLogin.Ios, device, call.Player.TitlePlayerId, request.ForceLink == true, call.Now);
        return FrameTask<LinkIOSDeviceIDResult>.FromResult(new());
    }
}
