/*
 * Turns an open request from the other player into a friendship, which the base class then saves.
 */
namespace Trailvex.Server;

internal sealed class AcceptFriendshipRequest() : RelationshipFunction(SocialFunctions.AcceptFriendshipRequest)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (pair.Kind == PlayerRelationshipType.Friends)
            return pair.Kind;
        // A request that the caller sent fails here too.
        if (!pair.HasRequestFrom(other))
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.Friends);
        return PlayerRelationshipType.Friends;
    }
}
