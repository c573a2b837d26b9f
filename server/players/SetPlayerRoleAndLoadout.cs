/*
 * Handles a player's request to equip gear; a refusal from Equip passes through instead of the
 * success answer.
 */
namespace Trailvex.Server;

internal sealed class SetPlayerRoleAndLoadout() : PlayerFunction<SetPlayerRoleAndLoadoutRequest, string>(EquipmentFunctions.SetPlayerRoleAndLoadout)
{
    public override async FrameTask<string> Run(Call call, SetPlayerRoleAndLoadoutRequest request)
    {
        await call.Player.Equip(request);
        return "Success";
    }
}
