/*
 * Returns the calling player's own role and gear from GetRoleAndGear; the request's contents are
 * not used.
 */
namespace Trailvex.Server;

internal sealed class GetPlayerRoleAndLoadout()
    : PlayerFunction<GetPlayerRoleAndLoadoutRequest, GetPlayerRoleAndLoadoutResponse>(EquipmentFunctions.GetPlayerRoleAndLoadout)
{
    public override FrameTask<GetPlayerRoleAndLoadoutResponse> Run(Call call, GetPlayerRoleAndLoadoutRequest request) => call.Player.GetRoleAndGear();
}
