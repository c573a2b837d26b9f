/*
 * Ends a friendship; with nothing between the players it succeeds unchanged.
 */
namespace Trailvex.Server;

internal sealed class RemoveFriendshipWithPlayer() : RelationshipFunction(SocialFunctions.RemoveFriendshipWithPlayer)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        // An open request has to be cancelled by its sender or denied by its receiver.
        if (pair.Kind == PlayerRelationshipType.FriendRequest)
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.None);
        return PlayerRelationshipType.None;
    }
}
