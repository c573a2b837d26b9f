namespace Trailvex.Server;

[CloudFunction("SetPlayerRoleAndLoadout")]
internal sealed class SetPlayerRoleAndLoadout : ICloudFunction<SetPlayerRoleAndLoadoutRequest, string>
{
    public async FrameTask<string> Run(Call call, SetPlayerRoleAndLoadoutRequest request)
    {
        await call.Player.Equip(request);
        return "Success";
    }
}
