namespace Trailvex.Server;

[CloudFunction("GetPlayerRoleAndLoadout")]
internal sealed class GetPlayerRoleAndLoadout : ICloudFunction<GetPlayerRoleAndLoadoutRequest, GetPlayerRoleAndLoadoutResponse>
{
    public FrameTask<GetPlayerRoleAndLoadoutResponse> Run(Call call, GetPlayerRoleAndLoadoutRequest request) => call.Player.GetRoleAndGear();
}
