/*
 * Turns a pending request into a friendship, but only if the other player asked, so nobody can
 * accept their own request.
 */
namespace Trailvex.Server;

[CloudFunction("AcceptFriendshipRequest")]
internal sealed class AcceptFriendshipRequest : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (pair.Kind != PlayerRelationshipType.FriendRequest || pair.AskedBy != other)
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.Friends);
        return PlayerRelationshipType.Friends;
    }
}
