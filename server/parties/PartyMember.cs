/*
 * Pairs a room member's ready flag with the player's name, role and worn gear, which Describe
 * reads through world.Peek on every call.
 */
namespace Trailvex.Server;

internal sealed class PartyMember(string titlePlayerId) : RoomMember(titlePlayerId)
{
    public bool IsReady { get; set; }

    public PartyPlayerDetail Describe(ServerWorld world, bool isLeader)
    {
        var player = world.Peek(Id);
        var worn = player.EquippedGear;
        // With no gear equipped the item id is null and the experience 0.
        return new(
            Id, player.DisplayName, player.Account.RoleId, worn?.ItemId, worn.GetGearLevelOrOne(), worn?.GetGearExpOrZero(player.Inventory) ?? 0,
            worn.GetGearNftDetails(), IsReady, isLeader);
    }
}
