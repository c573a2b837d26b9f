/*
 * Removes the open request that the other player has sent; with nothing between them it succeeds
 * unchanged.
 */
namespace Trailvex.Server;

internal sealed class DenyFriendshipRequest() : RelationshipFunction(SocialFunctions.DenyFriendshipRequest)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (pair.Kind == PlayerRelationshipType.None)
            return pair.Kind;
        // Friends fail here, and so does the caller's own request.
        if (!pair.HasRequestFrom(other))
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.None);
        return PlayerRelationshipType.None;
    }
}
