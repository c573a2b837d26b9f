/*
 * Opens a friend request, or makes the two friends if the other player's request is already open.
 */
namespace Trailvex.Server;

internal sealed class SendFriendshipRequest() : RelationshipFunction(SocialFunctions.SendFriendshipRequest)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        var caller = call.Player;
        // Callers must lift their own block before they can ask.
        if (pair.IsBlockedBy(caller.TitlePlayerId))
            throw NoSuchRequest();
        if (pair.Kind == PlayerRelationshipType.None)
        {
            pair.Become(PlayerRelationshipType.FriendRequest, askedBy: caller.TitlePlayerId);
            call.World.Push.TellOfFriendRequest(other, caller);
        }
        else if (pair.HasRequestFrom(other))
        {
            pair.Become(PlayerRelationshipType.Friends); // both have asked
        }
        // Asking again, or asking a friend, changes nothing and reports the present kind.
        return pair.Kind;
    }
}
