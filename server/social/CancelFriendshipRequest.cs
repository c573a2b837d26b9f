/*
 * Withdraws the open request that the caller has sent, and otherwise reports what the players are
 * now.
 */
namespace Trailvex.Server;

internal sealed class CancelFriendshipRequest() : RelationshipFunction(SocialFunctions.CancelFriendshipRequest)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (pair.Kind != PlayerRelationshipType.FriendRequest)
            return pair.Kind; // the other player may have accepted it meanwhile
        // A request from the other player can't be cancelled, only accepted or denied.
        if (!pair.HasRequestFrom(call.Player.TitlePlayerId))
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.None);
        return PlayerRelationshipType.None;
    }
}
