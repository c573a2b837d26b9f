/*
 * Withdraws a pending request by resetting the pair to None; one that the other player sent is
 * refused with NoSuchRequest.
 */
namespace Trailvex.Server;

[CloudFunction("CancelFriendshipRequest")]
internal sealed class CancelFriendshipRequest : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (pair.Kind != PlayerRelationshipType.FriendRequest || pair.AskedBy == other)
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.None);
        return PlayerRelationshipType.None;
    }
}
