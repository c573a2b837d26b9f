/*
 * Lifts the caller's own block and leaves one by the other player in place.
 */
namespace Trailvex.Server;

internal sealed class RemovePlayerFromBlockList() : RelationshipFunction(SocialFunctions.RemovePlayerFromBlockList)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        // Repeating the call is refused, since the block is gone by then.
        if (!pair.IsBlockedBy(call.Player.TitlePlayerId))
            throw NoSuchRequest();
        pair.SetBlocked(call.Player.TitlePlayerId, false);
        return PlayerRelationshipType.None;
    }
}
